import { inFolds } from "../../folds";
import { boxes, dark, disc, light, line, type Markup, shape } from "../../shapes";
import { choice } from "../../variety";
import type { Site } from "../place";
import { aloft, CEILING, cords, dimmer, dyed, glowing, hanging, ring, shadow, solid } from "./parts";

// What hangs from the ceilings of flats and houses.

/** A fan with blades of wood, seen from below. */
export function ceilingFan(site: Site): Markup {
	const wood = aloft(site, choice(site.variety, 71, ["#9a6240", "#c08a56", "#7a5a50"]));
	const metal = aloft(site, "#c59a52");
	const blade = (turn: number) => {
		const [cos, sin] = [Math.cos(turn), Math.sin(turn)];
		const point = (far: number, aside: number) =>
			`${Math.round(cos * far - sin * aside)} ${Math.round(104 + (sin * far + cos * aside) * 0.36)}`;
		return `M${point(40, -20)}L${point(120, -46)}L${point(250, -50)}Q${point(284, 0)} ${point(250, 50)}L${point(120, 46)}L${point(40, 20)}z`;
	};
	const all = [0, 1, 2, 3, 4].map((i) => blade(0.15 + (i * Math.PI * 2) / 5));
	return (
		shadow(all.join("")) +
		// Those behind come first.
		solid(all[3]! + all[4]!, dark(wood, 0.12)) +
		line(`M0 ${CEILING}V80`, metal, 15) +
		line(`M-4 ${CEILING}V80`, light(metal, 0.4), 4) +
		solid("M-34 -20h68l12 34h-92zM-48 70h96l14 36q-62 30 -124 0z", metal) +
		solid(all[0]! + all[1]! + all[2]!, wood) +
		solid("M-62 96q62 34 124 0v22q-62 32 -124 0z", metal) +
		hanging("M-52 128q52 24 104 0q8 66 -52 72q-60 -6 -52 -72z", glowing(site, light(site.wall, 0.75))) +
		line("M-34 146q-2 22 12 34", "#ffffff", 9)
	);
}

/** A paper ball with its ribs. */
const ball = (x: number, y: number, size: number, color: string): Markup =>
	hanging(ring(x, y, size), color) +
	line(
		[-0.72, -0.4, 0, 0.4, 0.72]
			.map((up) => {
				const [half, high] = [Math.round(size * Math.sqrt(1 - up * up)), Math.round(y + up * size)];
				return `M${x - half} ${high}q${half} ${Math.round(size * 0.2)} ${half * 2} 0`;
			})
			.join(""),
		dimmer(color, 0.12),
		4,
	);

/** Large lamps of paper, some before the others. */
export function paperBalls(site: Site): Markup {
	const [paper, tint, third] = [
		light(site.wall, 0.7),
		aloft(site, dyed(site)),
		aloft(site, "#e8b45e", 0.6),
	].map((color) => glowing(site, color)) as [string, string, string];
	return (
		cords(site, [
			[-118, -20],
			[170, -60],
			[50, 70],
		]) +
		ball(164, 12, 76, third) +
		ball(-116, 76, 102, paper) +
		ball(50, 176, 112, tint)
	);
}

/** What has been washed, on a rack that is pulled up to the ceiling. */
export function laundry(site: Site): Markup {
	const wood = aloft(site, "#b07c4c");
	const cloth = ["#e4785c", "#5f93b8", "#e0ab48", "#6fa588"].map((color) => aloft(site, color));
	const [first, second, third, fourth] = [0, 1, 2, 3].map((i) => cloth[(i + site.variety) % 4] ?? wood) as [
		string,
		string,
		string,
		string,
	];
	const white = light(site.wall, 0.74);
	const shirt = "M-70 60L-14 46Q10 62 34 46L92 60L122 138L86 152L74 128V276H-52V128L-64 152L-100 138z";
	return (
		line(`M0 -320L-226 20M0 -320L226 20M0 ${CEILING}V20`, dark(site.wall, 0.42), 5) +
		// The rail behind.
		line("M-236 14H236", dark(wood, 0.14), 13) +
		solid("M-176 14h96v170h-96zM118 14h62v196h-62z", dark(fourth, 0.06)) +
		line("M-244 44H252", wood, 16) +
		line("M-242 40H250", light(wood, 0.4), 4) +
		shadow(`M-232 44h92v220h-92z${shirt}`) +
		inFolds(-232, 23, second, (fill) => shape("M-232 40h92v224h-92z", fill)) +
		boxes(white, [[-232, 214, 92, 14]]) +
		solid(shirt, first) +
		line("M10 60V270M-14 46Q10 84 34 46", dark(first, 0.2), 5) +
		// Socks, of which no two are alike.
		hanging("M148 42h36v96q40 18 36 40q-44 14 -72 -8z", third) +
		solid("M204 42h36v82q38 18 34 38q-42 14 -70 -8z", white) +
		boxes(first, [
			[204, 58, 36, 10],
			[204, 78, 36, 10],
		]) +
		boxes(
			dark(wood, 0.3),
			[-222, -152, -60, 80, 162, 218].map((x) => [x, 30, 9, 26] as const),
		)
	);
}

/** The moon, stars and clouds on strings. */
export function mobile(site: Site): Markup {
	const gold = aloft(site, "#f0bb4a", 0.72);
	const cloud = light(site.wall, 0.78);
	const star = (x: number, y: number, size: number) =>
		`M${x} ${y - size}${[1, 2, 3, 4, 5, 6, 7, 8, 9]
			.map((i) => {
				const far = i % 2 ? size * 0.5 : size;
				return `L${Math.round(x + Math.sin((i * Math.PI) / 5) * far)} ${Math.round(y - Math.cos((i * Math.PI) / 5) * far)}`;
			})
			.join("")}z`;
	const moon = "M-60 10A104 104 0 1 0 34 170A84 84 0 1 1 -60 10z";
	return (
		cords(site, [
			[-60, 16],
			[104, -30],
			[186, 120],
			[-196, 50],
			[60, 200],
			[-226, 170],
		]) +
		hanging("M40 10q-8 -40 32 -44q18 -40 62 -22q44 -12 48 28q34 4 26 38z", cloud) +
		hanging(moon, gold) +
		line("M-92 40q-34 50 -6 104", light(gold, 0.5), 9) +
		hanging(star(186, 150, 44) + star(-196, 78, 36), aloft(site, dyed(site), 0.75)) +
		hanging(star(66, 236, 32), gold) +
		hanging("M-290 222q-4 -28 26 -30q14 -28 44 -12q32 -4 32 24q22 4 16 18z", cloud)
	);
}

/** Gauze that is gathered at the ceiling, and at a hook on either side. */
export function canopy(site: Site): Markup {
	const cloth = aloft(site, dyed(site), 0.62);
	const gold = aloft(site, "#d9a84a");
	const swag = (to: number, low: number) =>
		`M0 -60Q${to * 0.25} ${low * 0.9} ${to} ${low - 70}Q${to * 1.02} ${low - 20} ${to * 0.94} ${low}Q${to * 0.2} ${low * 1.5} 0 -20z`;
	const tail = (x: number, y: number, side: number) =>
		`M${x - 18} ${y}H${x + 18}Q${x + 24} ${y + 60} ${x + 40 * side + 26} 282Q${x + side * 20} 300 ${x - 34 + 10 * side} 284Q${x - 22} ${y + 60} ${x - 18} ${y}z`;
	return (
		hanging(tail(-238, 96, -1) + tail(226, 76, 1), cloth) +
		line("M-238 110Q-240 200 -254 276M226 96Q226 190 244 274", light(cloth, 0.35), 7) +
		hanging(swag(-246, 130), light(cloth, 0.16)) +
		hanging(swag(236, 110), light(cloth, 0.08)) +
		line("M-6 -30Q-60 110 -226 92M6 -30Q60 90 214 72", light(cloth, 0.5), 6) +
		line("M-4 -10Q-30 140 -220 116M6 -10Q40 124 210 96", dark(cloth, 0.14), 6) +
		solid("M-34 -320H34L62 -24Q0 16 -62 -24z", cloth) +
		line("M-14 -320L-26 -20M14 -320L26 -20", light(cloth, 0.4), 7) +
		solid("M-66 -34Q0 4 66 -34V-8Q0 32 -66 -8z", gold) +
		disc(-238, 96, 21, gold) +
		disc(226, 76, 21, gold)
	);
}

/** Cranes folded of paper: whoever has a thousand of them may wish for something. */
export function cranes(site: Site): Markup {
	const tints = ["#d9694c", "#4f93b0", "#dfa23c"].map((color) => aloft(site, color, 0.7));
	const all = [
		[-218, 30, 0.8],
		[-206, 176, 1.1],
		[-86, 104, 1.3],
		[-76, 236, 0.9],
		[52, 22, 1],
		[60, 178, 1.4],
		[186, 84, 1.2],
		[196, 226, 0.9],
	] as const;
	const part = (points: readonly number[]) => (some: typeof all | readonly (typeof all)[number][]) =>
		some
			.map(([x, y, size]) => {
				const corners = points.map((one, i) => Math.round((i % 2 ? y : x) + one * size));
				return `M${corners.join(" ")}z`;
			})
			.join("");
	const [far, body, near] = [
		part([12, 2, 46, -62, -14, 6]),
		part([-72, -20, -14, 2, 16, 2, 62, -30, 80, -18, 62, -16, 20, 16, 0, 32, -16, 16]),
		part([-14, 8, -40, -70, 22, 8]),
	];
	return (
		cords(
			site,
			[
				[-212, 176],
				[-80, 236],
				[56, 178],
				[190, 226],
			],
			3,
		) +
		shadow(near(all) + body(all)) +
		tints
			.map((color, i) => {
				const some = all.filter((_, k) => k % 3 === i);
				return (
					shape(far(some), dark(color, 0.2)) +
					shape(body(some), color) +
					shape(near(some), light(color, 0.34))
				);
			})
			.join("")
	);
}
