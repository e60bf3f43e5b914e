import type { Picture } from "../../../engine/assets/picture";
import { at, box, dark, disc, light, line, type Markup, picture, randomFrom, shape, times } from "../shapes";

/** The heap of cloth under each garment, some 200 wide, about its own middle: nothing is seen through a pile. */
const HEAP =
	"M-92 22Q-102 -14 -62 -24Q-40 -48 2 -40Q40 -52 64 -28Q104 -20 94 20Q88 42 48 38Q16 50 -20 40Q-70 48 -92 22z";

/** Creases from the arms to the middle, and light on the shoulders. */
const creased = (color: string): Markup =>
	line("M-46 6Q-30 16 -16 10M46 2Q30 14 18 8M-34 34Q-16 26 -4 36M12 30Q26 24 38 32", dark(color, 0.2), 4) +
	line("M-46 -36L-74 -14M46 -36L74 -14", light(color, 0.4), 5);

/** What has been dropped: a striped jersey, trousers, a shirt with its sleeves hanging, and a dress. */
const GARMENTS: readonly ((color: string) => Markup)[] = [
	(color) =>
		shape(
			"M-48 -46L-18 -50Q0 -32 18 -50L48 -46L104 -6L80 30L56 10L60 52Q0 64 -60 52L-56 10L-80 30L-104 -6z",
			color,
		) +
		line("M-55 -8Q0 2 55 -8M-56 14Q0 24 56 14M-58 36Q0 46 58 36", light(color, 0.55), 9) +
		line("M-100 -4L-79 26M100 -4L79 26", light(color, 0.55), 8) +
		line("M-20 -49Q0 -28 20 -49", dark(color, 0.25), 6),
	(color) =>
		shape("M-58 -50H58L74 4L100 46L46 60L4 8L-44 60L-98 46L-72 4z", color) +
		box(-60, -54, 120, 16, dark(color, 0.22), 5) +
		box(-8, -53, 16, 14, "#f2d08a", 4) +
		line("M0 -38L4 6M-56 -30Q-50 -12 -68 -8M56 -30Q50 -12 68 -8", dark(color, 0.24), 4) +
		line("M-94 42L-48 55M96 42L50 55", light(color, 0.35), 8) +
		line("M-52 -26L-74 22", light(color, 0.28), 5),
	(color) =>
		shape(
			"M44 -44Q92 -34 98 8L104 50L72 56L64 16L40 -4zM-44 -44Q-92 -34 -98 8L-92 54L-60 52L-62 16L-40 -4z",
			dark(color, 0.08),
		) +
		shape("M-48 -46L-20 -50H20L48 -46L56 50Q0 62 -56 50z", color) +
		creased(color) +
		line("M74 48L102 43M-91 46L-62 44", light(color, 0.5), 9) +
		line("M0 -26V54", dark(color, 0.2), 4) +
		shape("M-24 -52H24L36 -28L12 -16L0 -34L-12 -16L-36 -28z", light(color, 0.65)) +
		times(3, (i) => disc(8, -6 + i * 19, 4.5, light(color, 0.7))),
	(color) =>
		shape(
			"M-34 -54L-16 -54Q0 -34 16 -54L34 -54L38 -12Q92 16 104 44Q78 60 52 50T0 54T-52 50T-104 44Q-92 16 -38 -12z",
			color,
		) +
		line(
			"M-26 -2Q-50 22 -58 46M-8 0Q-12 26 -14 50M12 0Q18 26 26 48M28 -2Q58 20 72 44",
			dark(color, 0.18),
			5,
		) +
		box(-40, -16, 80, 13, light(color, 0.6), 6) +
		line("M-98 42Q-76 56 -52 46T0 50T52 46T98 42", light(color, 0.5), 6),
];

/** A garment on its heap, and the shadow that it throws on the one below. */
const garment = (color: string, kind: number): Markup =>
	at(0, 10, shape(HEAP, "#3a1d2a33")) +
	shape(HEAP, dark(color, 0.2)) +
	at(0, 5, shape("M-60 -44H60L100 0L70 54H-70L-100 0z", "#3a1d2a22")) +
	GARMENTS[kind % GARMENTS.length](color);

/** Clothes that somebody has thrown on one another, in few colours: the lower ones lie in front. */
export function clothesPile(width: number, height: number, ...colors: readonly string[]): Picture {
	return picture(`pile of clothes ${width} ${height} ${colors.join(" ")}`, width, height, () => {
		const random = randomFrom(width + height);
		const size = Math.min(1.1, width / 300);
		const [half, deep] = [100 * size, 66 * size];
		const rows = Math.max(1, Math.round((height - 2 * deep) / (52 * size)));
		let count = 0;
		return times(rows + 1, (row) => {
			const room = (width / 2 - half) * (row / rows) ** 0.6;
			const many = Math.round(room / (half * 0.62));
			return times(many + 1, (i) => {
				// Nothing lies as it would hang: sleeves point anywhere, and the heap is round.
				const aside = many ? (i / many - 0.5) * 2 : 0;
				const x = width / 2 + aside * room + (random() - 0.5) * (many ? 26 : 0) * (1 - Math.abs(aside));
				const y =
					deep + ((height - 2 * deep) * row) / rows + aside ** 2 * 12 * (row < rows ? 1 : 0) - random() * 12;
				const turn = aside * 34 + (random() - 0.5) * 110;
				const piece = garment(colors[(count + row) % colors.length], count + row);
				count++;
				const scale = size * (0.88 + 0.24 * random());
				// However it is turned, it lies on the ground, and isn't cut off there.
				const angle = (turn * Math.PI) / 180;
				const reach = scale * (60 * Math.cos(angle) + 104 * Math.abs(Math.sin(angle)));
				return at(x, Math.min(y, Math.max(height * 0.4, height - reach)), piece, scale, turn);
			});
		});
	});
}
