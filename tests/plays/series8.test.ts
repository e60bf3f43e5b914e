import { playSeries } from "./runner";

playSeries(8);
