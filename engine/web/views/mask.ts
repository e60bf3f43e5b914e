import { Graphics } from "pixi.js";
import { Mask } from "../../widgets/Mask";
import type { View } from "../painted";
import { paints } from "../painter";

/** The shape that a mask leaves visible. */
class MaskView implements View {
	readonly body = new Graphics();

	constructor(private readonly mask: Mask) {}

	get clips(): "inside" | "outside" {
		return this.mask.inverted ? "outside" : "inside";
	}

	update(): void {
		const { circles, node } = this.mask;
		const { width, height, anchorX, anchorY } = node;
		this.body.clear();
		if (circles) for (const { x, y, radius } of circles) this.body.circle(x, -y, radius);
		else this.body.rect(-anchorX * width, (anchorY - 1) * height, width, height);
		this.body.fill(0xffffff);
	}
}

paints(Mask, (mask) => new MaskView(mask));
