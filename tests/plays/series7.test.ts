/*
 * Hands series 7 to the shared runner, with no further options.
 */
import { playSeries } from "./runner";

playSeries(7);
