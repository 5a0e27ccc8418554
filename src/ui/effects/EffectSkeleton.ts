import { TempletAsset } from '../../core/assets/TempletAsset';
import { Box, EngineEvent } from '../../engine';
import type { Skeleton } from '../../engine/animation/Skeleton';

/** A figure of a skeleton file. What it is told before the file has come happens then. */
export class EffectSkeleton extends Box {
  private templet: TempletAsset | undefined;
  private built: Skeleton | undefined;
  private onBuilt: (() => void) | undefined;
  private mode = 0;
  private playing: [action: string, loop: boolean, start: number] = ['stand', true, 0];
  private readonly skins = new Map<string, string>();

  /** Undefined until the file has come. */
  get armature(): Skeleton | undefined {
    return this.built;
  }

  /** Loads a file, as "scene/sk/Boy.sk", and builds its figure. */
  build(address: string, mode = 0, onBuilt?: () => void): void {
    this.clear();
    this.mode = mode;
    this.onBuilt = onBuilt;
    this.templet = TempletAsset.Get(address);
    this.templet.retain();
    if (this.templet.parseComplete) this.make();
    else this.templet.once(EngineEvent.COMPLETE, this, this.make);
  }

  /** Plays an action; one that plays already goes on. */
  play(action: string, loop: boolean, start = 0): void {
    this.playing = [action, loop, start];
    this.start();
  }

  /** Whether the action has not come to its end, or has not begun because the file is still to come. */
  get isPlaying(): boolean {
    return this.built?.isPlaying ?? this.templet !== undefined;
  }

  /** Dresses a slot; "" shows nothing there. */
  setSlotSkin(slot: string, url: string): void {
    this.skins.set(slot, url);
    this.built?.setSlotSkin(slot, url);
  }

  /** Shows one of the pictures that the file has for a slot. */
  showSlotSkinByIndex(slot: string, index: number): void {
    this.built?.showSlotSkinByIndex(slot, index);
  }

  clear(): void {
    this.templet?.off(EngineEvent.COMPLETE, this, this.make);
    this.templet?.release(true);
    this.templet = undefined;
    this.built?.destroy();
    this.built = undefined;
    this.onBuilt = undefined;
    this.skins.clear();
  }

  protected override onDestroy(): void {
    this.clear();
  }

  private make(): void {
    const armature = this.templet!.buildArmature(this.mode);
    this.built = this.addChild(armature);
    for (const [slot, url] of this.skins) armature.setSlotSkin(slot, url);
    armature.listen(EngineEvent.STOPPED, this, this.fire, [EngineEvent.STOPPED]);
    this.start();
    this.onBuilt?.();
  }

  private start(): void {
    const [action, loop, start] = this.playing;
    this.built?.play(action, loop, false, start);
    // An action that the file does not have is over at once.
    if (this.built && !this.built.isPlaying) this.fire(EngineEvent.STOPPED);
  }
}
