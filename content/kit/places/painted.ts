import { choice } from "../variety";
import type { Site } from "./place";

const PAINTS = ["#8fcabb", "#eba994", "#a9c0e4", "#e6c47c", "#c9aacb"] as const;

/** What furniture is painted in, and cloth dyed: the same for all of a room that belongs together. */
export const painted = ({ variety }: Site): string => choice(variety, 15, PAINTS);
