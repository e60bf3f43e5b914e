import type { Picture } from "../../../engine/assets/picture";
import { cumulus } from "../clouds";
import { fading } from "../gradients";
import { SKY } from "../light";
import { box, drawing, light } from "../shapes";

/** The sky over a house that ends at its roof, with its clouds and the chimney; it stands on the ridge. Its upper edge is plain sky, which goes on above. */
export const roofSky = (height: number, brick = "#c9694f"): Picture =>
	drawing(
		`sky over a roof ${height} ${brick}`,
		900,
		height,
		() =>
			fading(
				[
					[0, "#4fa6ec"],
					[1, "#c3e8fb"],
				],
				(fill) => box(0, 0, 900, height, fill),
			) +
			cumulus(SKY.day, "heap", 620, height + 30, Math.min(330, height * 1.15)) +
			cumulus(SKY.day, "heap", 190, height - 110, Math.min(170, (height - 130) * 1.15)) +
			box(640, height - 110, 74, 110, brick) +
			box(630, height - 122, 94, 24, light(brick, 0.2), 4),
	);
