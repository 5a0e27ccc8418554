/** Counts the bytes of one direction of the traffic. */
export class FlowInfo {
  readonly codes: Record<number, number> = {};
  total = 0;

  add(opcode: number, data: unknown): void {
    if (!(data instanceof ArrayBuffer || ArrayBuffer.isView(data))) return;
    this.total += data.byteLength;
    this.codes[opcode] = (this.codes[opcode] ?? 0) + data.byteLength;
  }
}
