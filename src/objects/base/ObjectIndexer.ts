/*
 * Files objects under regular expressions, so that those of one kind can be fetched together.
 * createIndex must come before insert: an object goes only into the first group, by order of
 * creation, whose pattern its guid matches, and into none if none matches. query returns the list
 * of a group itself, not a copy.
 */
import type { BinLogObject } from '../sync/BinLogObject';

interface Group {
  pattern: RegExp;
  objects: BinLogObject[];
}

/** Groups objects by the first pattern that is found in their guid. */
export class ObjectIndexer {
  private readonly groups: Group[] = [];

  createIndex(pattern: RegExp | string): number {
    const known = this.getIndex(pattern);
    // push returns the new length, so one less is the index. The empty flags drop a g, with which
    // test would remember its position between calls.
    return known >= 0 ? known : this.groups.push({ pattern: new RegExp(pattern, ''), objects: [] }) - 1;
  }

  getIndex(pattern: RegExp | string): number {
    const { source } = new RegExp(pattern);
    return this.groups.findIndex((group) => group.pattern.source === source);
  }

  releaseIndex(pattern: RegExp | string): void {
    const index = this.getIndex(pattern);
    if (index >= 0) this.groups.splice(index, 1);
  }

  test(guid: string): number {
    return this.groups.findIndex((group) => group.pattern.test(guid));
  }

  insert(object: BinLogObject): void {
    const objects = this.get(this.test(object.guid));
    if (objects && !objects.includes(object)) objects.push(object);
  }

  remove(guid: string): void {
    const objects = this.get(this.test(guid));
    const index = objects?.findIndex((object) => object.guid === guid) ?? -1;
    if (index >= 0) objects?.splice(index, 1);
  }

  query(pattern: RegExp | string): BinLogObject[] | undefined {
    return this.get(this.getIndex(pattern));
  }

  get(index: number): BinLogObject[] | undefined {
    return this.groups[index]?.objects;
  }

  Clear(): void {
    this.groups.length = 0;
  }
}
