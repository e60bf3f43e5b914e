import { line } from "../shapes";
import { tool } from "./handTool";

/** Wound up: its handle stands out, and the end of its lash. */
export const coiledWhip = tool(
	"coiled whip",
	() =>
		line("M30 66Q10 34 40 20Q80 8 86 44Q88 78 54 78Q26 76 30 48Q36 28 60 32Q76 40 66 58", "#6b4526", 7) +
		line("M66 58Q60 68 72 74l14 12", "#6b4526", 4) +
		line("M30 66L12 94", "#8a3a2c", 15) +
		line("M20 72l9 6M14 82l9 6", "#e0a04a", 4),
);
