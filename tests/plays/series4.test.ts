import { playSeries } from "./runner";

playSeries(4);
