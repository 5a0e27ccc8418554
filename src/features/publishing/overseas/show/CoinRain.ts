/*
 * Plays the coins that coinsFor has planned. A frame loop advances a clock of its own and releases
 * each coin when its time is reached; the coin drops, waits, flies to the counter and adds its
 * value to the sum reported through the callback. Pausing stops only new releases, while coins on
 * their way go on. The owner must call end, which stops the loop and destroys the pictures.
 */
import { MathUtil } from '../../../../core/math/MathUtil';
import { type Box, clock, Image, timer, tween } from '../../../../engine';
import { AssetPath } from '../../../../ui/registry/AssetPath';
import { coinsFor, type OverseaCoinEvent } from './coins';

const PICTURE = `${AssetPath.icon}item_19.png`;
const SIZE = 0.7;
const DROP = { from: -30, ms: 300 };
/** Where the sales are counted. */
const COUNTER = { x: 522, y: 345 };

/** Banknotes fall before a market and fly to the count of its sales. */
export class CoinRain {
  /** What has arrived. */
  sale = 0;
  private readonly coins: OverseaCoinEvent[];
  /**
   * Index of the first coin not yet released; it relies on coins being sorted by time.
   */
  private next = 0;
  private elapsed = 0;
  private last = 0;
  private isRunning = false;
  private readonly spare: Image[] = [];
  private readonly flying = new Set<Image>();

  constructor(
    private readonly box: Box,
    sale: number,
    private readonly counted: (sale: number) => void,
  ) {
    this.coins = coinsFor(sale);
    timer.frameLoop(1, this, this.update);
  }

  run(isRunning: boolean): void {
    this.isRunning = isRunning;
    // Starting afresh from now leaves the pause out: at 2000 ms elapsed, a pause of 700 ms still
    // continues from 2000.
    this.last = clock.now;
  }

  end(): void {
    timer.clearAll(this);
    for (const coin of [...this.flying, ...this.spare]) {
      tween.clearAll(coin);
      coin.destroy();
    }
    this.flying.clear();
    this.spare.length = 0;
  }

  private update(): void {
    if (!this.isRunning) return;
    this.elapsed += clock.now - this.last;
    this.last = clock.now;
    const { coins } = this;
    // A slow frame can make several coins due at once, so all of them are released.
    while (this.next < coins.length && coins[this.next].time <= this.elapsed)
      this.release(coins[this.next++]);
  }

  private release(event: OverseaCoinEvent): void {
    const { randomRange } = MathUtil;
    const { x, y, addValue } = event;
    const coin = this.spare.pop() ?? createCoin();
    event.isPlayed = true;
    this.flying.add(coin);
    this.box.addChild(coin);
    coin.position.set(x, y + DROP.from);
    tween.to(coin, { y }, DROP.ms, 'bounceOut', () => {
      // Both axes share one delay and one duration, so they end together and a single callback on
      // x is enough.
      const [delay, ms] = [randomRange(300, 600), randomRange(500, 1000)];
      tween.to(coin, { y: COUNTER.y }, ms, 'linear', undefined, delay);
      tween.to(coin, { x: COUNTER.x }, ms, 'sineIn', () => this.arrive(coin, addValue), delay);
    });
  }

  private arrive(coin: Image, value: number): void {
    this.flying.delete(coin);
    coin.removeSelf();
    // Landed pictures are used again by release instead of being created anew.
    this.spare.push(coin);
    this.sale += value;
    this.counted(this.sale);
  }
}

function createCoin(): Image {
  const coin = new Image();
  coin.skin = PICTURE;
  coin.anchorX = 0.5;
  coin.anchorY = 0.5;
  coin.scaleBoth(SIZE);
  return coin;
}
