import { playSeries } from "./runner";

playSeries(9);
