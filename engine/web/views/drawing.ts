import type { Graphics } from "pixi.js";
import { Drawing, type Stroke } from "../../widgets/Drawing";
import type { View } from "../painted";
import { paints } from "../painter";
import { Sheets } from "./sheets";

/** Lines and areas. New ones are added to what is there already. */
class DrawingView implements View {
	private readonly sheets = new Sheets(drawStroke);
	readonly body = this.sheets.body;
	private strokes: readonly Stroke[] = [];

	constructor(private readonly drawing: Drawing) {}

	update(): void {
		const { strokes } = this.drawing;
		if (strokes !== this.strokes) this.sheets.clear();
		this.strokes = strokes;
		this.sheets.add(strokes);
	}
}

function drawStroke(sheet: Graphics, { points, color, width }: Stroke): void {
	sheet.poly(
		points.map(({ x, y }) => ({ x, y: -y })),
		width === 0,
	);
	if (width === 0) sheet.fill(color);
	else sheet.stroke({ color, width, cap: "round", join: "round" });
}

paints(Drawing, (drawing) => new DrawingView(drawing));
