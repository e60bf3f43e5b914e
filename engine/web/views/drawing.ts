/*
 * Turns the strokes of a drawing into coloured triangles and keeps them between updates. The array
 * of strokes is compared by identity: the same one, grown longer, keeps the shapes, while another
 * one clears them first.
 */
import { Drawing, type Stroke } from "../../widgets/Drawing";
import type { View } from "../painted";
import { paints } from "../painter";
import { Shapes } from "./shapes";

/** Lines. New ones are added to what is there already. */
class DrawingView implements View {
	private readonly shapes = new Shapes<Stroke>(
		(triangles, { points, width }) => triangles.line(points, width),
		({ color }) => color,
	);
	readonly body = this.shapes.body;
	private strokes: readonly Stroke[] = [];

	constructor(private readonly drawing: Drawing) {}

	update(): void {
		const { strokes } = this.drawing;
		if (strokes !== this.strokes) this.shapes.clear();
		this.strokes = strokes;
		this.shapes.add(strokes);
	}
}

paints(Drawing, (drawing) => new DrawingView(drawing));
