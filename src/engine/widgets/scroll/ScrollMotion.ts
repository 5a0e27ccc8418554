type State = 'still' | 'held' | 'free' | 'travelling';

/** How fast a list that was let go slows down: after this time a third of its speed is left. */
const FRICTION_MS = 325;
/** Stiffness of the ends, per millisecond. */
const SPRING = 0.013;
const SLOWEST = 0.02;
/** How long before it lifts the finger's speed counts. */
const THROW_MS = 90;
const FASTEST = 6;
const SAMPLES = 8;

/**
 * The way that a scrolled content goes: it follows the finger, glides on when it is let go, and springs back
 * when it was drawn beyond an end. Positions run from 0 to `max`.
 */
export class ScrollMotion {
  position = 0;
  max = 0;
  /** How far the content can be drawn beyond its ends. */
  elasticDistance = 100;
  /** Pixels per millisecond. */
  speed = 0;
  private state: State = 'still';
  /** Where the finger has drawn the content, without the resistance of the ends. */
  private drawn = 0;
  private start = 0;
  private goal = 0;
  private duration = 0;
  private elapsed = 0;
  private readonly sampleTimes = new Float64Array(SAMPLES);
  private readonly samples = new Float64Array(SAMPLES);
  private sampleCount = 0;

  /** Whether the position changes by itself. */
  get moving(): boolean {
    return this.state === 'free' || this.state === 'travelling';
  }

  /** Where the position will come to rest if nothing disturbs it now. */
  get target(): number {
    return this.state === 'travelling' ? this.goal : this.position;
  }

  /** A finger takes the content. */
  hold(now: number): void {
    this.state = 'held';
    this.speed = 0;
    this.drawn = this.unresisted(this.position);
    this.sampleCount = 0;
    this.sample(now);
  }

  drag(distance: number, now: number): void {
    this.drawn += distance;
    this.position = this.resisted(this.drawn);
    this.sample(now);
  }

  /** The finger lets go: the content keeps the speed that it had. */
  release(now: number): void {
    if (this.state !== 'held') return;
    this.speed = this.throwSpeed(now);
    this.state = 'free';
    if (this.speed * (this.position - this.inside(this.position)) > 0) this.limitSpeed();
    this.settle();
  }

  jump(position: number): void {
    this.position = this.inside(position);
    this.stop();
  }

  /** Goes to a position in the given time, gently at the end. */
  travel(position: number, ms: number): void {
    if (ms <= 0) {
      this.jump(position);
      return;
    }
    this.start = this.position;
    this.goal = this.inside(position);
    this.duration = ms;
    this.elapsed = 0;
    this.state = 'travelling';
  }

  stop(): void {
    this.state = 'still';
    this.speed = 0;
  }

  /** The content has another length: what stands beyond its end comes back. */
  setMax(max: number): void {
    if (max === this.max) return;
    this.max = max;
    if (this.state === 'still') this.position = this.inside(this.position);
    else if (this.state === 'travelling') this.goal = this.inside(this.goal);
  }

  step(ms: number): void {
    if (this.state === 'travelling') this.stepTravel(ms);
    else if (this.state === 'free') this.stepFree(ms);
  }

  private stepTravel(ms: number): void {
    this.elapsed += ms;
    const part = Math.min(this.elapsed / this.duration, 1);
    this.position = this.start + (this.goal - this.start) * Math.sin((part * Math.PI) / 2);
    if (part === 1) this.stop();
  }

  private stepFree(ms: number): void {
    const beyond = this.position - this.inside(this.position);
    if (beyond !== 0) {
      this.spring(beyond, ms);
    } else {
      const kept = Math.exp(-ms / FRICTION_MS);
      this.position += this.speed * FRICTION_MS * (1 - kept);
      this.speed *= kept;
      this.enterSpring();
    }
    this.settle();
  }

  /** A damped spring without overswing, solved exactly, so that long frames do no harm. */
  private spring(beyond: number, ms: number): void {
    const pull = this.speed + SPRING * beyond;
    const kept = Math.exp(-SPRING * ms);
    const rest = (beyond + pull * ms) * kept;
    this.speed = (this.speed - SPRING * pull * ms) * kept;
    // The spring ends at the edge: it must not throw the content into the other direction.
    this.position = this.inside(this.position) + (rest * beyond > 0 ? rest : 0);
  }

  /** What runs over an end goes no further than the elastic distance. */
  private enterSpring(): void {
    const edge = this.inside(this.position);
    if (edge === this.position) return;
    const beyond = Math.min(Math.abs(this.position - edge), this.elasticDistance / 2);
    this.position = edge + Math.sign(this.position - edge) * beyond;
    this.limitSpeed();
  }

  private limitSpeed(): void {
    const beyond = Math.abs(this.position - this.inside(this.position));
    const fastest = Math.max(0, this.elasticDistance - beyond) * SPRING * 1.6;
    this.speed = Math.max(-fastest, Math.min(fastest, this.speed));
  }

  private settle(): void {
    const edge = this.inside(this.position);
    const beyond = Math.abs(this.position - edge);
    if (beyond > 0.5 || Math.abs(this.speed) > SLOWEST) return;
    if (beyond > 0) this.position = edge;
    this.stop();
  }

  private inside(position: number): number {
    return Math.max(0, Math.min(this.max, position));
  }

  private resisted(drawn: number): number {
    const edge = this.inside(drawn);
    const beyond = Math.abs(drawn - edge);
    if (beyond === 0 || this.elasticDistance === 0) return edge;
    const give = (0.55 * beyond * this.elasticDistance) / (this.elasticDistance + 0.55 * beyond);
    return edge + Math.sign(drawn - edge) * give;
  }

  private unresisted(position: number): number {
    const edge = this.inside(position);
    const give = Math.min(Math.abs(position - edge), this.elasticDistance * 0.99);
    if (give === 0) return edge;
    return (
      edge +
      (Math.sign(position - edge) * give * this.elasticDistance) / (0.55 * (this.elasticDistance - give))
    );
  }

  private sample(now: number): void {
    const count = this.sampleCount;
    // What comes within a frame has no time of its own.
    if (count > 0 && this.sampleTimes[(count - 1) % SAMPLES] === now) return;
    this.sampleTimes[count % SAMPLES] = now;
    this.samples[count % SAMPLES] = this.position;
    this.sampleCount++;
  }

  /** The speed of the last moments; on a slow device these are the last two frames. */
  private throwSpeed(now: number): number {
    const newest = this.sampleCount - 1;
    if (newest < 1) return 0;
    let oldest = newest - 1;
    while (
      oldest > 0 &&
      newest - oldest < SAMPLES - 1 &&
      now - this.sampleTimes[(oldest - 1) % SAMPLES] <= THROW_MS
    )
      oldest--;
    const time = now - this.sampleTimes[oldest % SAMPLES];
    const speed = (this.samples[newest % SAMPLES] - this.samples[oldest % SAMPLES]) / time;
    return Math.max(-FASTEST, Math.min(FASTEST, speed));
  }
}
