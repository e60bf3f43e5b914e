/*
 * Draws sixteen eggs with faces and clues and lays them out as a card level in which good eggs are
 * told from bad ones. Three small helpers choose the face and pass the clue on to one shared
 * drawing function, which puts shell, face and clue together and tilts the result. The finished
 * pictures go as rows into `cardGrid`, together with the two answer words, the hints and a
 * function that adds the figures at the top. What `cardGrid` returns is spread into the level
 * beside its row and card settings.
 */
import type { Picture } from "../../engine";
import { Level9015 } from "../../game/subLevelCode9/Level9015";
import { cheer, littleArm, littleLeg, posing } from "../kit/figures";
import type { IconName } from "../kit/iconNames";
import { icon } from "../kit/icons";
import { farm } from "../kit/places";
import { at, box, disc, line, type Markup, markup, oval, picture, shape } from "../kit/shapes";
import { level } from "../level";
import { cardGrid } from "../scene/cards";
import { person } from "../scene/people";
import { thing } from "../scene/thing";

/**
 * `x` and `y` say where the middle of a square of side `size` lies on the egg's canvas. A clue
 * without `where` is painted last, over shell and face.
 */
type Clue = readonly [what: IconName | Picture, x: number, y: number, size: number, where?: "behind"];

export default level(Level9015, () => {
	// The eyes sit at x 70 and 100, evenly about the egg's middle line at 85. Clues such as the
	// glasses are placed at (85, 84) to cover them, so moving the eyes means moving those clues
	// too.
	const HONEST =
		[70, 100].map((eye) => disc(eye, 84, 7, "#4b2a20") + disc(eye - 2, 81, 2.4, "#ffffff")).join("") +
		line("M75 102Q85 111 95 102", "#4b2a20", 5);
	const SLEEPING = line("M62 84Q70 92 78 84M92 84Q100 92 108 84", "#4b2a20", 5) + disc(85, 106, 5, "#4b2a20");
	// The brows rise towards the middle and the mouth's control point lies above its ends (100
	// against 110), which turns the corners down.
	const SAD =
		[70, 100].map((eye) => disc(eye, 86, 7, "#4b2a20") + disc(eye - 2, 83, 2.4, "#ffffff")).join("") +
		line("M62 72L74 67M108 72L96 67M75 110Q85 100 95 110", "#4b2a20", 4.5);
	// One eye is squeezed into an angle while the other stays open. In the mouth, `t` mirrors the
	// curve before it, so a single bend becomes a wave.
	const SMARTING =
		line("M62 79L74 85L62 91", "#4b2a20", 5) +
		disc(100, 85, 7, "#4b2a20") +
		line("M74 106q5 -6 11 0t11 0", "#4b2a20", 5);
	const BEAMING =
		line("M62 86Q70 76 78 86M92 86Q100 76 108 86", "#4b2a20", 5) +
		shape("M72 98H98Q96 114 85 114T72 98z", "#8f2f35");
	/** Looks aside, and smiles with one corner of its mouth: whoever looks closely can know. */
	const SLY =
		[70, 100].map((eye) => disc(eye, 85, 9, "#ffffff") + disc(eye + 4, 86, 5.5, "#4b2a20")).join("") +
		line("M74 107Q90 109 99 98", "#4b2a20", 5);

	/** An egg with a face, and what can be seen of its secret: on it, or looking out from behind. */
	const eggWith = (face: Markup, [what, x, y, size, where]: Clue) => {
		// An icon is made at `size`, but a finished picture keeps its own scale: for it, `size`
		// merely shifts the place where it is drawn.
		const clue = typeof what === "string" ? icon(what, size) : what;
		return picture(`egg ${clue.name}`, 170, 146, () => {
			// Moves from the middle of the clue to its corner. A full-canvas clue given as 85, 85,
			// 170 lands at 0, 0, so its drawing shares the egg's coordinates. The horns, given as
			// 85, 58, 100, land at 35, 8.
			const secret = at(x - size / 2, y - size / 2, markup(clue));
			// Each leans in the straw in its own way.
			const lean = ((x * 7 + y * 3) % 19) - 9;
			// The tilt comes from the clue's position and not from chance, so an egg looks the
			// same each time it is drawn. The remainder keeps it between -9 and 9: for the bomb at
			// 38, 102 the sum is 572, the remainder 2 and the tilt -7. The inner shift by -85,
			// -140 puts the foot of the egg at the origin, so it turns about the point it stands
			// on.
			return at(
				85,
				140,
				at(
					-85,
					-140,
					(where ? secret : "") +
						shape(
							"M85 22C110 22 128 60 128 92C128 122 110 140 85 140C60 140 42 122 42 92C42 60 60 22 85 22z",
							"#fff3dc",
						) +
						shape(
							"M85 140C110 140 128 122 128 92C128 86 127 78 126 72C124 112 102 130 70 137Q77 140 85 140z",
							"#f1d9b3",
						) +
						face +
						(where ? "" : secret),
				),
				1,
				lean,
			);
		});
	};
	const egg = (...clue: Clue) => eggWith(HONEST, clue);
	const feeling = (face: Markup, ...clue: Clue) => eggWith(face, clue);
	// The sly face goes with each bad egg, so the clue isn't the sole sign.
	const badEgg = (...clue: Clue) => eggWith(SLY, clue);
	/** Somebody didn't want to wait until it was time. */
	const snake = picture(
		"snake breaking out",
		170,
		170,
		() =>
			shape("M90 48L97 36L104 45L112 31L117 46L126 58L120 68L110 61L100 66z", "#4a3020") +
			line("M110 56Q126 40 112 28Q102 18 116 12", "#2c8f50", 17) +
			line("M108 54Q121 40 109 28Q100 18 114 10", "#57c97e", 7) +
			line("M138 14L150 11M150 11l7 -5M150 11l7 4", "#e5484d", 3) +
			oval(124, 13, 18, 12, "#3fb068") +
			disc(127, 8, 5, "#ffffff") +
			disc(129, 8, 2.5, "#2b2040"),
	);
	// Drawn in the egg's own coordinates, over the shell. Each finger is 2 shorter than the one
	// above it (25, 23, 21), and its claw moves in by the same amount, starting 3 inside the
	// fingertip so that no gap shows.
	const crocodile = picture(
		"tail and claws",
		170,
		170,
		() =>
			shape("M45 74L42 96L51 124Q14 134 8 94Q3 56 32 32Q25 60 31 74Q37 84 45 74z", "#3f9e50") +
			shape("M10 76L1 70L9 64zM8 94L-2 92L7 84zM13 112L3 114L9 102zM15 60L8 50L20 50z", "#2c7a3c") +
			[88, 101, 114]
				.map(
					(y, i) =>
						box(38, y, 25 - i * 2, 12, "#57b866", 6) +
						shape(`M${60 - i * 2} ${y + 2}l10 4l-10 4z`, "#fffaf0"),
				)
				.join(""),
	);
	// The hairs come first, so that the patches painted after them cover their roots.
	const mould = picture(
		"green mould",
		170,
		170,
		() =>
			line(
				"M52 52l-9 -5M56 44l-6 -9M66 39l-2 -10M76 42l4 -9M112 124l8 7M120 116l9 3M104 128l3 9",
				"#4c9a46",
				3,
			) +
			shape("M50 62Q50 42 66 38Q84 38 80 50Q78 60 66 60Q58 68 50 62z", "#6fbf5c") +
			shape("M98 124Q102 108 116 108Q126 112 118 122Q110 132 98 124z", "#6fbf5c") +
			[
				[58, 54, 4],
				[68, 47, 5],
				[110, 118, 4],
			]
				.map(([x, y, r]) => disc(x, y, r, "#3f8a3c"))
				.join(""),
	);
	const stench = picture(
		"stench from a crack",
		170,
		170,
		() =>
			line("M128 84L116 78L122 70L110 62", "#6b4a30", 4) +
			line("M130 66q7 -8 14 0t14 0M134 82q7 -8 14 0t14 0M130 98q7 -8 14 0t14 0", "#9cbf3a", 6),
	);
	const steam = picture("steam over an egg", 170, 170, () =>
		line("M64 24q-8 -6 0 -11t0 -11M85 19q-8 -5 0 -9t0 -9M106 24q-8 -6 0 -11t0 -11", "#ffffff", 6),
	);
	// Used twice: behind the shell of a card's egg, and 1.5 times as large on the rascal. There it
	// starts at x 88 and is 150 wide, so its middle is at 163, like the body's.
	const horns = picture("horns", 100, 60, () =>
		shape("M14 56Q-4 20 12 2Q22 26 42 34zM86 56Q104 20 88 2Q78 26 58 34z", "#d8343f"),
	);

	/** One of them has come down already, and sticks out its tongue at her. */
	const rascal = picture(
		"egg that misbehaves",
		330,
		360,
		() =>
			littleLeg(
				[
					[130, 290],
					[120, 318],
					[112, 334],
				],
				{ color: "#d8343f", shoe: "#8f2f35" },
			) +
			littleLeg(
				[
					[196, 290],
					[214, 314],
					[236, 326],
				],
				{ color: "#d8343f", shoe: "#8f2f35" },
			) +
			at(88, 2, markup(horns), 1.5) +
			shape(
				"M163 52C220 52 258 136 258 206C258 272 218 306 163 306C108 306 68 272 68 206C68 136 106 52 163 52z",
				"#fff3dc",
			) +
			shape(
				"M163 306C218 306 258 272 258 206C258 192 256 176 252 162C246 240 200 284 128 298Q144 306 163 306z",
				"#f1d9b3",
			) +
			[130, 190].map((x) => disc(x, 166, 25, "#ffffff") + disc(x - 9, 168, 13, "#4b2a20")).join("") +
			line("M102 128L150 146M218 128L172 146", "#4b2a20", 10) +
			shape("M116 210Q160 226 206 206Q200 258 160 258T116 210z", "#8f2f35") +
			shape("M134 232H178V264Q176 288 156 288T134 264z", "#ff7f9a") +
			littleArm(
				[
					[76, 210],
					[40, 210],
					[34, 160],
				],
				{ color: "#d8343f" },
			) +
			littleArm(
				[
					[250, 210],
					[290, 210],
					[294, 160],
				],
				{ color: "#d8343f", thumb: -1 },
			),
	);
	/** She has been a farmer for sixty years. */
	const recoils = posing(
		{ handL: [70, 60], handR: [150, 132], lean: -9, head: -6 },
		{ face: "shocked", watches: "up right", thing: icon("basket", 150) },
	);

	// Seven of the sixteen rows use `badEgg`, the number the title promises, so change both
	// together. A hint names the answer and describes the clue, so a new clue needs new words; the
	// first row has no hint. In the host's motions the order counts: `acts` can replace `idle`,
	// but `wins` comes last and beats one from `acts`.
	return {
		row: {
			configId: 9015,
			levelName: "好蛋坏蛋",
			title: "有七个坏蛋，混进了鸡窝！\n先选好蛋或坏蛋，再点鸡蛋",
			time: 0,
			tipType: "E",
		},
		card: { at: [-90, 372], width: 530 },
		...cardGrid(
			Level9015,
			farm(),
			{ wood: "#b9763f", back: "#a8703f", nests: true },
			["好蛋", "坏蛋"],
			[
				[egg("musical-notes", 134, 34, 60), "rooster"],
				[feeling(SMARTING, "adhesive-bandage", 92, 50, 56), "hatching-chick", "选“好蛋”，点贴着创可贴的蛋"],
				[badEgg(horns, 85, 58, 100, "behind"), "angry-face-with-horns", "选“坏蛋”，点头上长角的蛋"],
				[egg("sunglasses", 85, 84, 80), "baby-chick", "选“好蛋”，点戴墨镜的蛋，它怕晒"],
				[badEgg(snake, 85, 85, 170), "snake", "选“坏蛋”，点破洞里伸出蛇的蛋"],
				[badEgg("money-bag", 132, 106, 74), "ninja", "选“坏蛋”，点抱着钱袋的蛋"],
				[feeling(SLEEPING, "zzz", 134, 34, 62), "owl", "选“好蛋”，点睡着的蛋"],
				[badEgg("bomb", 38, 102, 76), "collision", "选“坏蛋”，点抱着炸弹的蛋"],
				[badEgg(crocodile, 85, 85, 170), "crocodile", "选“坏蛋”，点露出绿尾巴的蛋"],
				[egg("glasses", 85, 84, 78), "turtle", "选“好蛋”，点戴紫框眼镜的蛋"],
				[feeling(BEAMING, "ribbon", 85, 28, 62), "swan", "选“好蛋”，点戴蝴蝶结的蛋"],
				[badEgg(stench, 85, 85, 170), "skunk", "选“坏蛋”，点冒绿色臭气的蛋"],
				[egg("red-heart", 124, 112, 50), "penguin", "选“好蛋”，点带着红心的蛋"],
				[badEgg(mould, 85, 85, 170), "nauseated-face", "选“坏蛋”，点长绿毛的蛋"],
				[feeling(SAD, "droplet", 62, 104, 36), "duck", "选“好蛋”，点掉眼泪的蛋"],
				[feeling(BEAMING, steam, 85, 85, 170), "cooking", "选“好蛋”，点冒白色热气的蛋"],
			],
			(acts) => [
				thing("", rascal).at(224, -340).scaled(0.86).turned(-10),
				person(
					"host",
					"old-woman",
					{ clothes: "apron", top: "green" },
					{ idle: recoils, ...acts, wins: cheer({ thing: icon("cooking", 110) }) },
				)
					.at(-185, -900)
					.scaled(1.6),
			],
			["坏蛋也是蛋，留下吃早饭！", "oldWoman"],
		),
	};
});
