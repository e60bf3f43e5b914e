import { boxes, dark, disc, light, line, type Markup, shape } from "../../shapes";
import type { Site } from "../place";
import { aloft, cords, dimmer, glowing, hanging, ring, shadow, solid } from "./parts";

// What hangs in inns and old houses.

/** Umbrellas of oiled paper, upside down or seen from below. */
export function parasols(site: Site): Markup {
	const tints = ["#d2503c", "#e3a63f", "#3f8d88"].map((color) => aloft(site, color, 0.7));
	const open = (x: number, y: number, size: number, i: number) => {
		const color = tints[(i + site.variety) % 3] ?? site.wall;
		const [wide, high] = [size, Math.round(size * 0.62)];
		const rim = Array.from({ length: 12 }, (_, k) => {
			const turn = (k * Math.PI) / 6 + 0.26;
			return [Math.round(x + Math.cos(turn) * wide), Math.round(y + Math.sin(turn) * high)] as const;
		});
		const hub = [x + size * 0.1, y - size * 0.16].map(Math.round).join(" ");
		return (
			hanging(`M${rim.map((one) => one.join(" ")).join("L")}z`, color) +
			shape(
				`M${rim.map(([a, b]) => `${Math.round(x + (a - x) * 0.66)} ${Math.round(y + (b - y) * 0.66)}`).join("L")}z`,
				light(color, 0.42),
			) +
			shape(
				`M${rim.map(([a, b]) => `${Math.round(x + (a - x) * 0.4)} ${Math.round(y + (b - y) * 0.4)}`).join("L")}z`,
				color,
			) +
			line(rim.map((one) => `M${hub}L${one.join(" ")}`).join(""), dark(color, 0.3), 4) +
			line(`M${hub}l${Math.round(size * 0.14)} ${Math.round(size * 0.5)}`, aloft(site, "#7a4a30"), 9)
		);
	};
	return (
		cords(site, [
			[150, -10],
			[-120, 20],
			[60, 130],
		]) +
		open(156, 20, 128, 0) +
		open(-124, 70, 156, 1) +
		open(76, 204, 132, 2)
	);
}

/** Red lanterns, of which the nearest is the largest. */
export function redLanterns(site: Site): Markup {
	const red = glowing(site, aloft(site, "#d8402f", 0.78));
	const gold = aloft(site, "#efb84a", 0.8);
	const one = (x: number, y: number, size: number) => {
		const [wide, high] = [size, Math.round(size * 0.8)];
		return (
			line(`M${x} ${y + high}v${Math.round(size * 0.36)}`, gold, Math.round(size * 0.2)) +
			hanging(ring(x, y, wide, high), red) +
			line(
				[0.36, 0.74]
					.map((at) => {
						const bend = Math.round(wide * at * 1.3);
						return `M${x} ${y - high}C${x - bend} ${y - high * 0.7} ${x - bend} ${y + high * 0.7} ${x} ${y + high}C${x + bend} ${y + high * 0.7} ${x + bend} ${y - high * 0.7} ${x} ${y - high}`;
					})
					.join("")
					.replace(/(\.\d)\d+/g, "$1"),
				dimmer(red, 0.16),
				4,
			) +
			boxes(gold, [
				[x - size * 0.42, y - high - 7, size * 0.84, 15],
				[x - size * 0.42, y + high - 8, size * 0.84, 15],
			])
		);
	};
	return (
		cords(site, [
			[-196, -10],
			[-72, 26],
			[176, -60],
			[104, 84],
		]) +
		one(-200, 32, 62) +
		one(180, -6, 66) +
		one(-72, 114, 104) +
		one(104, 166, 96)
	);
}

/** A lantern of carved wood with painted panes, as palaces have them. */
export function palaceLantern(site: Site): Markup {
	const wood = aloft(site, "#8f3a2c", 0.8);
	const gold = aloft(site, "#e8b048", 0.8);
	const red = aloft(site, "#d0402f", 0.8);
	const pane = glowing(site, light(site.wall, 0.7));
	const body = "M-112 40H112L86 196H-86z";
	return (
		cords(site, [[0, -40]], 8) +
		shadow(`${body}M-170 20L0 -50L170 20z`) +
		line("M-158 26v76M158 26v76", gold, 5) +
		line("M-158 104v104M158 104v104", red, 17) +
		solid(body, wood) +
		shape("M-42 58H42L34 180H-34zM-98 58H-54L-46 180H-78zM54 58H98L78 180H46z", pane) +
		line("M-24 164q14 -34 2 -56t22 -36M-8 124q18 4 24 -12", aloft(site, "#5f8a6a"), 6) +
		disc(18, 92, 10, red) +
		disc(-6, 78, 8, red) +
		disc(-18, 118, 8, red) +
		solid("M-182 14Q-90 12 -40 -52H40Q90 12 182 14L160 44H-160z", wood) +
		line("M-172 20Q-90 22 -44 -40M172 20Q90 22 44 -40M0 -50V40", gold, 6) +
		solid("M-94 192H94L70 220H-70z", gold) +
		line("M0 220V240", gold, 7) +
		line("M-9 246V292M0 246V298M9 246V292", red, 7) +
		disc(0, 240, 13, gold) +
		disc(0, -56, 17, gold)
	);
}
