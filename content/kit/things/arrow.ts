import type { Picture } from "../../../engine";
import { box, hang, picture, shape } from "../shapes";

/** An arrow with a sucker, or with something soft stuck on its tip: it hurts nobody. */
export const arrow = (tip?: Picture): Picture => {
	const [width, height] = [190, Math.max(44, tip?.height ?? 0)];
	const middle = height / 2;
	return picture(
		`arrow with ${tip?.name ?? "a sucker"}`,
		width,
		height,
		() =>
			box(20, middle - 4, 140, 8, "#b5763f", 4) +
			shape(`M0 ${middle - 18}H30L44 ${middle}L30 ${middle + 18}H0L14 ${middle}z`, "#f0464d") +
			(tip
				? hang(tip, width - tip.width / 2, middle)
				: shape(`M156 ${middle}q2 -22 30 -22v44q-28 0 -30 -22z`, "#e8743b")),
	);
};
