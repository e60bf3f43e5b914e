/*
 * Gathers the level rows and the matching pairs in one object.
 */
import rows from "virtual:level-rows";
import { fillLinesConfig } from "./linePairs";

export const tables = { levelConfig: rows, fillLinesConfig };
