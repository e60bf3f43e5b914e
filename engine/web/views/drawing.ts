import { Container, Graphics } from "pixi.js";
import { Drawing, type Stroke } from "../../widgets/Drawing";
import type { View } from "../painted";
import { paints } from "../painter";

/** Strokes that share a graphic: a new one costs no more than its own sheet. */
const SHEET = 64;

/** Lines and areas. New ones are added to what is there already. */
class DrawingView implements View {
	readonly body = new Container();
	private strokes: readonly Stroke[] = [];
	private drawn = 0;
	private sheet = new Graphics();

	constructor(private readonly drawing: Drawing) {}

	update(): void {
		const { strokes } = this.drawing;
		if (strokes !== this.strokes) {
			for (const sheet of this.body.removeChildren()) sheet.destroy();
			this.strokes = strokes;
			this.drawn = 0;
		}
		for (; this.drawn < strokes.length; this.drawn++) {
			if (this.drawn % SHEET === 0) {
				this.sheet = new Graphics();
				this.body.addChild(this.sheet);
			}
			this.add(strokes[this.drawn]);
		}
	}

	private add({ points, color, width }: Stroke): void {
		const { sheet } = this;
		sheet.poly(
			points.map(({ x, y }) => ({ x, y: -y })),
			width === 0,
		);
		if (width === 0) sheet.fill(color);
		else sheet.stroke({ color, width, cap: "round", join: "round" });
	}
}

paints(Drawing, (drawing) => new DrawingView(drawing));
