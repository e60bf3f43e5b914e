import type { Place } from "../stance";

/** Places for a hand. */
export const UP: Place = [134, 216];
export const CHEEK: Place = [74, 190];
export const MOUTH: Place = [22, 176];
export const BELLY: Place = [18, 66];
export const FORWARD: Place = [128, 96];
export const OUT: Place = [170, 130];

export const shifted = ([x, y]: Place, dx: number, dy: number): Place => [x + dx, y + dy];
