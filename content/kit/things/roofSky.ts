import type { Picture } from "../../../engine/assets/picture";
import { fading } from "../gradients";
import { box, drawing, light, oval } from "../shapes";

/** The sky over a house that ends at its roof, with two clouds and the chimney; it stands on the ridge. Its upper edge is plain sky, which goes on above. */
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
			[
				[230, height - 130],
				[500, Math.max(70, height - 215)],
			]
				.map(([x, y]) => oval(x, y, 76, 24, "#ffffff") + oval(x + 14, y - 20, 38, 28, "#ffffff"))
				.join("") +
			box(640, height - 110, 74, 110, brick) +
			box(630, height - 122, 94, 24, light(brick, 0.2), 4),
	);
