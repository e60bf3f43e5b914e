/*
 * Hands series 2 to the shared runner and awaits its end.
 */
import { playSeries } from "./runner";

await playSeries(2);
