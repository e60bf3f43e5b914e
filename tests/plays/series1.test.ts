/*
 * Hands series 1 to the shared runner, with findAll as `won`.
 */
import { findAll } from "./finding";
import { playSeries } from "./runner";

playSeries(1, { won: findAll });
