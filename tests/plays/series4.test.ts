/*
 * Hands series 4 to the shared runner and awaits its end.
 */
import { playSeries } from "./runner";

await playSeries(4);
