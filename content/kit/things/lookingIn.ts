import type { Picture } from "../../../engine/assets/picture";
import { fading } from "../gradients";
import { box, cutTo, dark, drawing, faint, hang, light, shape } from "../shapes";

/** Somebody behind the glass: from the middle of the window, y upwards, and perhaps smaller or larger. */
type Behind = readonly [who: Picture, x: number, y: number, scale?: number];

/** A large window with whoever looks in through it. */
export const lookingIn = (
	{
		width = 300,
		height = 280,
		frame = "#ffffff",
		sky = ["#7cc3ef", "#d8f0f8"],
	}: { width?: number; height?: number; frame?: string; sky?: readonly [above: string, below: string] } = {},
	...behind: readonly Behind[]
): Picture =>
	drawing(
		`people at a window ${width} ${height} ${behind.map(([who]) => who.name)}`,
		width,
		height,
		() =>
			box(0, 0, width, height - 14, dark(frame, 0.25), 16) +
			box(0, 0, width, height - 20, frame, 16) +
			cutTo(
				16,
				16,
				width - 32,
				height - 52,
				fading(
					[
						[0, sky[0]],
						[1, sky[1]],
					],
					(fill) => box(0, 0, width, height, fill),
				) +
					behind
						.map(([who, x, y, scale]) => hang(who, width / 2 - 16 + x, height / 2 - 26 - y, scale))
						.join("") +
					faint(0.18, shape(`M0 ${height * 0.7}L${width * 0.5} 0h${width * 0.16}L0 ${height}z`, "#ffffff")),
			) +
			box(-0, height - 36, width, 22, light(frame, 0.2), 7) +
			box(6, height - 16, width - 12, 10, dark(frame, 0.25), 4),
	);
