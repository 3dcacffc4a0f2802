/* What phones have beyond ES2022. All else that a browser or Node.js knows is missing there, `toSorted` for one. */

interface ReadonlyArray<T> {
  findLastIndex(isWanted: (item: T, index: number) => boolean): number;
}
interface Array<T> extends ReadonlyArray<T> {}

declare class TextEncoder {
  encode(text: string): Uint8Array<ArrayBuffer>;
}

declare function queueMicrotask(task: () => void): void;
declare function setTimeout(task: (nothing?: undefined) => void, delay?: number): number;
declare function requestIdleCallback(task: () => void): number;
