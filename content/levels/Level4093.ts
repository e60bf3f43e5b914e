/*
 * Sets up a level in which a carrot and five peas are fed, watered and fenced in until they are
 * strong enough to meet the rabbits. Each plant is plain data, and a single function draws it at a
 * given size and strength, so weak, trained, triumphant and shrivelled plants are one drawing with
 * other numbers. What surrounds a plant is built as a row of stages under numbered names, of which
 * the first is shown at the start. Both halves of the scene come from the same function, which
 * puts the side into the names, and the items are matched to the stages by those names.
 */
import type { Picture } from "../../engine";
import { Level4093 } from "../../game/subLevelCode4/Level4093";
import { combined } from "../kit/combined";
import { breathe, comeIn, cry, dance, nod } from "../kit/figures";
import { lit } from "../kit/gradients";
import { icon } from "../kit/icons";
import { farm } from "../kit/places";
import {
	at,
	box,
	cutTo,
	dark,
	disc,
	hang,
	line,
	markup,
	mirrored,
	oval,
	picture,
	shape,
	times,
} from "../kit/shapes";
import { fence, heap } from "../kit/things";
import { worn } from "../kit/worn";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { animal, moving } from "../scene/people";
import { bubble, twoLooks } from "../scene/stage";
import { textButton } from "../scene/textButton";
import { type Thing, thing } from "../scene/thing";

/** A plant as it stands in the earth, 240 high: its body, its colour, and where its faces are. */
interface Plant {
	/**
	 * Finished markup, drawn around a middle line at x = 130. The arms are mirrored within a width
	 * of 260, so a body off that middle would get uneven arms.
	 */
	readonly body: string;
	/**
	 * Colours the arms, so it should match the body. It also stands in the name of the picture
	 * instead of the plant's own name, so two plants with one colour could not be told apart by
	 * it.
	 */
	readonly skin: string;
	/**
	 * The height of each face in the body. More than one entry halves the size of the faces, from
	 * 1.2 to 0.6, and brings smaller sunglasses; the headphones go to the first entry only, so
	 * there has to be at least one.
	 */
	readonly faces: readonly number[];
	/** To which side it looks for the rabbit. */
	readonly looks: number;
}

/**
 * All pictures and helpers are made inside this callback. Names such as `langan_zuo1` are put
 * together from parts in the helpers but written out in full in the items at the end, so both
 * places have to change together.
 */
export default level(Level4093, () => {
	/** Something round the plants: as it was, improved, and improved again. */
	const spot = (name: string, x: number, y: number, ...looks: readonly Picture[]) =>
		looks.map((look, i) => {
			// Counting starts at 1: three looks for `di_zuo` become `di_zuo1`, `di_zuo2` and
			// `di_zuo3`, all in the same place.
			const one = thing(`${name}${i + 1}`, look).at(x, y);
			// Index 0 is falsy, so just the first stage stays visible and the improved ones wait
			// hidden.
			return i ? one.hidden() : one;
		});

	// The sound fence is the base of the other two, one worn and one with cacti. All three measure
	// 300 by 110, so that a change of stage does not shift them.
	const rail = fence({ width: 300, height: 110, color: "#d99a63" });
	/** To the left of its plant a slat hangs on one nail, to the right there is a gap. */
	const broken = picture("broken fence", 300, 110, () => {
		// The worn fence is drawn once as markup and then cut three times, so the pieces keep
		// their places and match at the edges.
		const old = markup(worn(rail));
		// Two bare rails lie behind the pieces and show through wherever a slat is missing. They
		// end at 260, under the last piece, which starts at 256.
		const bare = [37, 75].map((y) => box(0, y, 260, 13, "#a9937c", 4)).join("");
		// The pieces cover 84 to 220 and 256 to 300, which leaves a gap of 36 to the right of the
		// plant. The loose slat, from 51 to 83, is moved so that its nail at (66, 44) lies on the
		// origin, turned by 28 degrees, and moved back. Without the inner shift it would swing
		// around the corner of the picture.
		return (
			bare +
			cutTo(84, 0, 136, 110, old) +
			cutTo(256, 0, 44, 110, old) +
			at(66, 44, at(-66, -44, cutTo(51, 0, 32, 110, old)), 1, 28)
		);
	});
	// The three cacti are 80 wide and stand 100 apart, from 10 to 290, so they fill the fence
	// without touching each other or its ends.
	const guarded = picture(
		"guarded fence",
		300,
		110,
		() => markup(rail) + [10, 110, 210].map((x) => at(x, 20, markup(icon("cactus", 80)))).join(""),
	);

	/** Corn and beans, in a heap round its middle. */
	const grain = (width: number, height: number) =>
		shape(`M${-width / 2} 0Q${-width / 4} ${-height * 1.1} 0 ${-height}T${width / 2} 0z`, "#dba13c") +
		times(Math.round(width / 6), (i) => {
			// Multiples of 0.37 without their whole part scatter the grains but come out the same
			// at each drawing, unlike random numbers. The result lies between -0.75 and 0.75, so
			// no grain reaches the thin ends of the heap. For i = 1 it is -0.195.
			const across = ((i * 0.37) % 1) * 1.5 - 0.75;
			// The first factor lowers the grains towards the sides, as the heap is lower there.
			// The last one runs from 0.25 to below 0.85, which keeps them off the ground and under
			// the top. For i = 1 and a height of 58 this gives about 34.
			const up = (1 - across * across) * height * (0.25 + ((i * 0.61) % 1) * 0.6);
			// `up` is negated because heights grow downwards and the heap stands on y = 0. The
			// four colours take turns by index.
			return oval((across * width) / 2, -up, 5.5, 4.5, ["#ffe08a", "#b8692c", "#f5c24c", "#8cb84a"][i % 4]);
		});
	// A height of 0 means empty: no grain is drawn, and the dark inside of the trough is seen
	// instead of a plain rim. The grain is drawn before the front wall, which hides its lower
	// edge. At 58, the height of the fullest stage, the heap already reaches about the upper edge
	// of the picture.
	const trough = (height: number) =>
		picture(
			`trough ${height}`,
			130,
			100,
			() =>
				(height ? at(65, 58, grain(112, height)) : "") +
				shape("M0 54H130L114 100H16z", "#6fa8c9") +
				line("M14 74H116", "#8fc0dc", 5) +
				(height
					? line("M3 55H127", "#a9d4e8", 8)
					: oval(65, 54, 65, 15, "#a9d4e8") +
						oval(65, 55, 55, 10, "#3f6b86") +
						oval(65, 59, 42, 5, "#5b8aa6")),
		);
	/** For whoever has leaves. */
	const feed = picture(
		"sack of feed",
		110,
		120,
		() =>
			at(55, 32, grain(74, 26)) +
			shape("M14 28Q55 40 96 28Q112 76 98 114Q55 124 12 114Q-2 76 14 28z", "#d9b98a") +
			line("M15 31Q55 43 95 31", "#b08a58", 8) +
			disc(55, 78, 27, "#fff6dc") +
			hang(icon("seedling", 42), 55, 77),
	);

	// Sprouts stand at 10 and 170, one at each side of the plant. Two are the limit: a third would
	// start at 330, outside the width of 230.
	const earth = (color: string, sprouts = 0) =>
		picture(
			`earth ${color} ${sprouts}`,
			230,
			90,
			() =>
				at(0, 20, markup(heap({ width: 230, height: 70, color }))) +
				times(sprouts, (i) => at(10 + i * 160, 10, markup(icon("seedling", 52)))),
		);

	/** Weak as they are, they have seen who comes. */
	const worried = (x: number, y: number, to: number) =>
		disc(x - 17, y, 12, "#ffffff") +
		disc(x + 17, y, 12, "#ffffff") +
		disc(x - 17 + to, y - 4, 5.5, "#3a3340") +
		disc(x + 17 + to, y - 4, 5.5, "#3a3340") +
		line(`M${x - 32} ${y - 14}L${x - 14} ${y - 22}M${x + 32} ${y - 14}L${x + 14} ${y - 22}`, "#3a3340", 4) +
		line(`M${x - 14} ${y + 24}q5 -9 10 0t10 0t9 0`, "#3a3340", 5);

	// It is drawn around the point given, like `worried`, so `grown` can call either at (0, 0) and
	// leave place and size to `at`. The pupils look a little inwards and down here, not to the
	// side of the rabbit.
	const smiling = (x: number, y: number) =>
		disc(x - 17, y, 11, "#ffffff") +
		disc(x + 17, y, 11, "#ffffff") +
		disc(x - 15, y + 2, 6, "#3a3340") +
		disc(x + 15, y + 2, 6, "#3a3340") +
		line(`M${x - 13} ${y + 20}q13 13 26 0`, "#3a3340", 5);

	// The leaves are turned around one point at (130, 72) and drawn in pairs from the outside in,
	// so the upright one lies on top. The root follows and covers their lower ends. `looks` is
	// positive because the carrot stands on the left and has to look right.
	const CARROT: Plant = {
		body:
			[-58, 58, -30, 30, 0]
				.map((turn, i) =>
					at(
						130,
						72,
						shape(
							"M-7 0Q-8 -30 -20 -40Q-8 -42 -16 -58Q-4 -58 0 -78Q4 -58 16 -58Q8 -42 20 -40Q8 -30 7 0z",
							i % 2 ? "#3f9a44" : "#5cb957",
						) + line("M0 -4V-58", "#8fd68a", 4),
						1,
						turn,
					),
				)
				.join("") +
			shape("M62 84Q130 44 198 84Q206 160 130 238Q54 160 62 84z", "#ff8f3f") +
			shape("M176 74Q190 78 198 84Q206 160 130 238Q182 160 176 74z", "#ea7425") +
			shape("M74 92Q92 74 116 72Q88 96 92 168Q70 130 74 92z", "#ffb277") +
			line("M70 132H90M166 172H182M100 196H118M176 112H194", "#d9641a", 6),
		skin: "#ff8f3f",
		faces: [112],
		looks: 5,
	};
	// The peas are 38 apart, starting at 50, and the faces follow the same step, starting at 44:
	// each sits 6 above the middle of its pea. Change the step and the five numbers in `faces`
	// must change with it. Here `looks` is negative, as the peas stand on the right.
	const PEAS: Plant = {
		body:
			line("M130 22Q126 6 146 2", "#3f8f3c", 12) +
			shape("M130 10Q204 60 186 150Q176 214 130 238Q84 214 74 150Q56 60 130 10z", "#4fae4a") +
			shape("M130 24Q176 70 168 150Q160 204 130 228Q100 204 92 150Q84 70 130 24z", "#2f7a35") +
			shape("M130 10Q56 60 74 150Q84 214 130 238Q76 200 84 146Q70 70 130 10z", "#7fd070") +
			times(
				5,
				(i) =>
					disc(130, 52 + i * 38, 27, "#5fa63a") +
					disc(130, 50 + i * 38, 27, i % 2 ? "#a4dc62" : "#8fd050") +
					disc(118, 36 + i * 38, 6, "#dcf5ae"),
			),
		skin: "#8fd050",
		faces: [44, 82, 120, 158, 196],
		looks: -5,
	};

	/** An arm that grows out of the right side of a plant, and shows what it can. */
	const muscles = (skin: string) =>
		line("M170 140Q206 166 236 144", skin, 30) +
		line("M236 146Q250 116 234 88", skin, 25) +
		disc(208, 134, 25, skin) +
		disc(230, 78, 19, skin) +
		line("M192 126Q206 106 224 122M222 70V84M234 70V84", dark(skin), 5);

	/** A plant of this size, with arms as strong as the care it has had, and what its glory asks for. */
	const grown = (
		{ body, skin, faces, looks }: Plant,
		size: number,
		arm = 0,
		wears?: "headphone" | "sunglasses",
	) =>
		picture(`${skin} ${size} ${arm} ${wears}`, 420, 350, () => {
			// The shift keeps the shoulder at (176, 140) in place while the arm is scaled: with
			// 0.7 it is (52.8, 42), and 52.8 + 0.7 * 176 is 176 again. Without it a weaker arm
			// would slide off the body.
			const strong = at(176 * (1 - arm), 140 * (1 - arm), muscles(skin), arm);
			// Inside this drawing the name hides the imported `worn`, which ages a whole picture
			// and is still the one used in `plantOf`. It gives an empty string for anything but
			// sunglasses.
			const worn = (y: number) =>
				wears === "sunglasses" ? hang(icon(wears, faces.length > 1 ? 62 : 112), 130, y + 4) : "";
			// The foot always stands in the middle of the lower edge, at (210, 350), whatever the
			// size: 262 puts the corner at about (68, 88), 335 at about (28.5, 15). A size above
			// 350 would stick out at the top. The arms come before the body, so their roots are
			// hidden, and with `arm` 0 there are none and the face is worried.
			return at(
				210 - (130 * size) / 240,
				350 - size,
				(arm ? strong + mirrored(260, strong) : "") +
					body +
					faces
						.map(
							(y) =>
								at(130, y, arm ? smiling(0, 0) : worried(0, 0, looks), faces.length > 1 ? 0.6 : 1.2) +
								worn(y),
						)
						.join("") +
					(wears === "headphone" ? hang(icon(wears, 150), 130, faces[0]) : ""),
				size / 240,
			);
		});

	// All stages share one canvas and one foot, so a plant seems to grow out of its spot when the
	// pictures change. Size and arm rise together, 262 without arms up to 335 with full ones.
	// Losing shrinks it to 140, below where it began.
	const plantOf = (name: string, plant: Plant) =>
		moving(name, grown(plant, 262), {
			idle: breathe(),
			idle2: breathe({ shows: grown(plant, 285, 0.7) }),
			idle3: breathe({ shows: grown(plant, 305, 0.85, "headphone") }),
			win: dance({ shows: grown(plant, 335, 1, "sunglasses") }),
			lose: cry({ shows: worn(grown(plant, 140)) }),
		});

	// Stroked twice, 9 wide in dark and 4 wide in light, which leaves a dark edge of 2.5 on both
	// sides.
	const FORK = "M-16 -104V-66Q-16 -48 0 -48T16 -66V-104M0 -104V44";
	// Unlike the fork this is a closed outline that is filled, with a brown grip laid over its
	// lower part. Both have their origin in the grip, so they tilt around the place where the
	// paws, drawn later, cover them.
	const KNIFE = "M-7 40V-30L-12 -96Q16 -92 15 -30L8 -24V40z";
	/** It looks over the hedge, and has laid the table already. */
	const peering = picture("rabbit with knife and fork", 420, 620, () =>
		[
			// One of its ears has a bend.
			lit("#d9d3e4", (fill) => shape("M128 224Q74 60 128 22Q184 20 198 210z", fill)),
			shape("M144 200Q110 76 134 50Q164 60 176 196z", "#f7a8bd"),
			lit("#d9d3e4", (fill) =>
				shape("M214 214Q212 130 262 126Q322 122 346 214Q318 226 294 186Q278 172 274 230z", fill),
			),
			shape("M236 206Q236 156 262 148Q250 176 256 212z", "#f7a8bd"),
			lit("#e9e4f1", (fill) =>
				shape("M208 176Q318 178 326 286Q340 388 208 392Q76 388 90 286Q98 178 208 176z", fill),
			),
			oval(118, 318, 23, 15, "#f9b3c6") + oval(298, 318, 23, 15, "#f9b3c6"),
			// Its eyes are on the carrot.
			[160, 250]
				.map(
					(x) =>
						oval(x, 258, 32, 36, "#ffffff") +
						oval(x - 11, 273, 15, 18, "#3a2638") +
						disc(x - 16, 266, 5, "#ffffff") +
						shape(`M${x - 35} 250Q${x - 30} 218 ${x} 218T${x + 35} 250Q${x} 236 ${x - 35} 250z`, "#cfc7dc"),
				)
				.join(""),
			line("M122 206Q146 196 182 220M228 220Q262 196 288 206", "#6d6078", 10),
			shape("M126 316Q206 346 290 312Q284 378 208 380Q136 376 126 316z", "#7a1a34"),
			shape("M184 334Q206 338 229 333L226 362H208V338H205V363H187z", "#ffffff"),
			shape("M236 350Q264 336 288 318Q312 326 302 352Q284 376 250 368z", "#ff7f98") +
				line("M258 356Q276 350 288 336", "#e05a78", 4),
			shape("M190 292Q208 284 226 292Q220 312 208 314Q196 312 190 292z", "#f0708f"),
			shape("M142 380Q208 404 274 380L286 470H130z", "#ffffff"),
			line("M150 398Q208 420 266 398", "#e8465a", 7),
			at(84, 390, line(FORK, "#8b97a8", 9) + line(FORK, "#dfe7f0", 4), 1, -10),
			at(338, 390, shape(KNIFE, "#cdd7e3") + shape("M-7 40V-24H8V40z", "#9a5a34"), 1.05, 10),
			[84, 336]
				.map(
					(x) =>
						lit("#e9e4f1", (fill) => oval(x, 408, 34, 28, fill)) +
						line(`M${x - 11} 394v16M${x + 11} 394v16`, "#a99fb8", 4),
				)
				.join(""),
			// The hedge stands on the ground, behind the fence.
			lit("#4f9a4c", (fill) =>
				shape(
					"M14 606Q-8 560 14 520Q-4 470 36 450Q50 416 92 428Q124 404 156 426Q192 404 222 426Q258 404 288 428Q332 408 362 440Q408 450 402 500Q430 556 404 606Q380 620 350 608Q310 622 270 610Q230 622 190 610Q150 622 110 610Q60 622 14 606z",
					fill,
				),
			),
			times(15, (i) => {
				// The remainders spread the tufts over the hedge the same way each time, x from 46
				// to 365 and y from 456 to 591. Number 1 lands at (129, 503).
				const [x, y] = [46 + ((i * 83) % 320), 456 + ((i * 47) % 136)];
				// Every third tuft, starting with number 0, takes the dark green, as its remainder
				// is 0.
				return line(`M${x} ${y}q12 -15 30 -7`, i % 3 ? "#7cc06a" : "#387a3e", 6);
			}),
		].join(""),
	);
	const shrub = picture("shrub by the barn", 170, 170, () =>
		[
			lit("#4f9a4c", (fill) =>
				shape(
					"M10 160Q-8 120 16 92Q14 52 50 44Q76 8 110 36Q150 40 152 84Q178 120 158 160Q84 174 10 160z",
					fill,
				),
			),
			line("M40 84q12 -15 30 -7M92 64q12 -15 30 -7M70 122q12 -15 30 -7M120 112q10 -12 24 -5", "#7cc06a", 6),
		].join(""),
	);
	// The roll of paper belongs to the joke at the end, when the rabbits say that they only want
	// to use the toilet.
	const rabbit = combined(icon("rabbit", 230), [icon("roll-of-paper", 90), -78, -62]);
	// The three visitors share one picture and differ in name, place and size. They are hidden
	// until they are wanted; `tuzi` is the one with a voice and a speech bubble.
	const visitor = (name: string, x: number, y: number, scale: number) =>
		animal(name, rabbit, { size: 230 }, { idle: nod(), come: comeIn({ length: 1.2 }) })
			.at(x, y)
			.scaled(scale)
			.hidden();

	/** It turns its face to the sun, and shows how much it has got. */
	const collector = (isFull: boolean) =>
		picture(`sun collector ${isFull}`, 128, 170, () =>
			[
				line("M64 84V150", "#8a95a8", 12),
				oval(64, 156, 34, 10, "#6f7a8d"),
				shape("M22 8H106L122 88H6z", "#e8edf4"),
				shape("M29 16H99L112 80H16z", isFull ? "#ffb52e" : "#2f4a78"),
				line("M64 16V80M46 16L40 80M82 16L88 80M25 37H103M20 58H108", isFull ? "#fff0b0" : "#6f8fc4", 4),
				box(42, 104, 44, 26, "#3a4258", 6),
				times(3, (i) => box(47 + i * 12, 109, 9, 16, isFull ? "#7de08a" : "#5b647a", 2)),
			].join(""),
		);

	/** A plant, and the earth that it stands in. */
	const rooted = (plant: string, side: "zuo" | "you") => [plant, ...[1, 2, 3].map((i) => `di_${side}${i}`)];

	// The order puts the fence behind the plant and the earth in front of its foot. Everything is
	// placed from `x`, whose sign decides the side: with 185 the trough stands at about 300 and
	// the button at 255, with -185 they are mirrored. Some entries are lists themselves, which the
	// caller has to flatten.
	const side = (name: "zuo" | "you", x: number, plant: Thing, button: string) => [
		spot(`langan_${name}`, x, -95, broken, rail, guarded),
		plant,
		spot(`di_${name}`, x, -228, earth("#cdb9a0"), earth("#a0693e"), earth("#7a4a21", 2)),
		spot(`siliao_${name}`, x * 1.62, -305, trough(0), trough(32), trough(58)),
		textButton(button, "进化！", 220, "green")
			.at(Math.sign(x) * 255, 290)
			.hidden(),
	];

	// An item key such as `di>di_zuo1` joins the tool with the stage it is used on, and the
	// picture of a tool is given at its first entry only. `rooted` lists the plant and all three
	// stages of its earth, so water and music still find a target after the earth was dug. The
	// hint of `jinhua1` speaks of nine things, which are the nine entries with hints before it;
	// adding another means changing that text.
	return {
		row: {
			configId: 4093,
			levelName: "守护家园",
			title: "兔子要来了！养壮萝卜豌豆\n全都照顾到，再进化",
			time: 120,
			tipType: "E",
			lists: ["绝处逢生"],
		},
		...itemScene(Level4093, {
			place: farm({ only: ["barn", "tree"], ownSun: true }),
			// The cloud comes after the sun and overlaps it, which is why it has to be pushed away
			// before the sun is tapped. The two calls of `side` give lists that hold further lists
			// of stages, so two levels must be flattened; with one, the stages would remain arrays
			// among the things.
			things: () =>
				[
					thing("taiyang", icon("sun-with-face", 170)).at(268, 462),
					thing("wuyun", icon("cloud-with-rain", 250)).at(185, 410),
					thing("", shrub).at(-258, -62),
					thing("looming", peering).at(30, 174).scaled(1.08).inSight(),
					side("zuo", -185, plantOf("luobo", CARROT).at(-185, -264), "jinhua1"),
					side("you", 185, plantOf("wandou", PEAS).at(185, -240), "jinhua2"),
					twoLooks("shouji", collector(false), collector(true)).at(0, -232),
					visitor("tuzi2", 235, -475, 0.86),
					visitor("tuzi3", -240, -490, 0.92),
					visitor("tuzi", 0, -525, 1.2),
				].flat(2),
			tray: { columns: 5 },
			speaker: "luobo",
			// Between the two winners it hides no face of theirs; and the peas speak on their own side.
			bubbles: [bubble("tuzi", 0, -245, { width: 250 }), bubble("wandou", 222, 108, { width: 262 })],
			items: {
				wuyun: { by: ["right", "left", "up", "down"] },
				taiyang: {
					by: "tap",
					onto: ["taiyang", "shouji"],
					hint: "推开右上角的乌云，再点一下太阳",
					says: "阳光收满了！晒红了，我就是红人。",
				},
				"siliao>siliao_zuo1": {
					look: feed,
					onto: ["siliao_zuo1", ...rooted("luobo", "zuo")],
					hint: "饲料拖给左边的蓝盆，萝卜爱吃",
					says: "这味道……闻着就有力气！",
				},
				"siliao>siliao_zuo2": {},
				"di>di_zuo1": {
					look: "pick",
					onto: ["di_zuo1", "luobo"],
					hint: "镐子给左边的萝卜，松松土",
					says: "土松了！我的脚指头能动了！",
				},
				"di>di_zuo2": {},
				"langan>langan_zuo1": {
					look: "wood",
					onto: ["langan_zuo1", "luobo"],
					hint: "木头拖给萝卜后面的篱笆，修一修",
					says: "篱笆修好！兔子想进来，先敲门。",
				},
				"langan>langan_zuo2": {},
				"langan>langan_you1": {
					onto: ["langan_you1", "wandou"],
					hint: "木头拖给豌豆后面的篱笆，修一修",
					says: [["wandou", "报数！一二三四五！篱笆，站直！"]],
				},
				"langan>langan_you2": {},
				"siliao>siliao_you1": {
					onto: ["siliao_you1", ...rooted("wandou", "you")],
					hint: "饲料拖给右边的蓝盆，豌豆爱吃",
					says: [["wandou", "开饭啦！老三，别抢老四的！"]],
				},
				"siliao>siliao_you2": {},
				"di>di_you1": {
					onto: ["di_you1", "wandou"],
					hint: "镐子给右边的豌豆，松松土",
					says: [["wandou", "好软！今晚我们五个睡一张床！"]],
				},
				"di>di_you2": {},
				"shui>luobo": {
					look: "bucket",
					onto: rooted("luobo", "zuo"),
					hint: "水桶给左边的萝卜，浇浇水",
					says: "咕嘟咕嘟……我现在能打十只兔子！",
				},
				"yinyue>luobo": { look: "radio", onto: rooted("luobo", "zuo"), says: "摇滚！我的叶子自己甩起来了！" },
				"shui>wandou": {
					onto: rooted("wandou", "you"),
					hint: "水桶给右边的豌豆，浇浇水",
					says: [["wandou", "洗澡排队！谁把水喝光了？"]],
				},
				"yinyue>wandou": { onto: rooted("wandou", "you"), says: [["wandou", "大合唱！……老五，你跑调了！"]] },
				jinhua1: { by: "tap", hint: "前面九样都做完，再点两个“进化”" },
				jinhua2: { by: "tap" },
			},
			voices: { luobo: "man", wandou: "boy", tuzi: "animal" },
			lines: {
				1: ["luobo", "再来一层！我的人生只有更强！"],
				2: ["wandou", "五票赞成，再来一次！"],
				5: ["luobo", "进化完成！我是……萝卜大侠！"],
				6: ["wandou", "进化完成！豌豆五兄弟，集合！"],
				9: ["luobo", "怎么……进化成了萝卜干？"],
				4: ["wandou", "我们……进化成了豆沙。"],
				15: ["wandou", "报告！都照顾到了，可以进化！"],
				14: ["tuzi", "别、别打！我们只是来借个厕所。"],
				30: ["luobo", "这是饭盆！我不吃泡饭！"],
				31: ["wandou", "五票反对！不吃泡饭！"],
			},
		}),
	};
});
