import { playSeries } from "./runner";

playSeries(1);
