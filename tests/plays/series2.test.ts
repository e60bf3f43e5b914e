import { playSeries } from "./runner";

playSeries(2);
