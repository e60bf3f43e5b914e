/*
 * Hands series 6 to the shared runner, with no further options.
 */
import { playSeries } from "./runner";

playSeries(6);
