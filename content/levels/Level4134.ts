import { Level4134, ROWS_4134 } from "../../game/subLevelCode4/Level4134";
import {
	adore,
	cheer,
	dance,
	FOLDED_ARMS,
	fret,
	type HeadName,
	hug,
	keeping,
	type Look,
	laugh,
	type Motion,
	phone,
	portrait,
	posing,
	shock,
	sleep,
	talk,
	turnBack,
	wave,
} from "../kit/figures";
import { type IconName, icon } from "../kit/icons";
import { schoolYard } from "../kit/places";
import { at, box, markup, picture, times } from "../kit/shapes";
import { blackboard, brickWall, houseWindow, signboard } from "../kit/things";
import { toned } from "../kit/toned";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { person } from "../scene/people";
import { bubble } from "../scene/stage";
import { area, thing } from "../scene/thing";
import { draggable } from "../scene/toolkit";
import { veil } from "../scene/veil";
import { words } from "../scene/words";

export default level(Level4134, () => {
	/** One moment of a motion. */
	const caught = (motion: Motion, share = 0.3): Motion => ({
		...motion,
		at: () => motion.at(motion.length * share),
	});

	/** How they look, in the order of the rows, and what the camera catches them at. */
	const PEOPLE: Readonly<Record<string, readonly [HeadName & IconName, Look, Motion, share?: number]>> = {
		// His cap stays within the photograph.
		ban_zhang: ["man-student", { top: "blue" }, keeping(sleep(), { lean: -8 })],
		ban_zhu_ren: ["woman-curly-hair", { clothes: "suit", top: "purple" }, talk({ face: "angry" })],
		xiao_zhang: [
			"old-man",
			{ clothes: "suit", top: "black" },
			posing({ handL: [40, 60], handR: [26, 92] }, { thing: icon("tooth", 78), face: "shocked" }),
		],
		jiao_dao_zhu_ren: ["man-bald", { clothes: "suit", top: "brown" }, fret()],
		nv1: ["girl", { clothes: "frock", top: "pink" }, wave({ face: "winking" })],
		nv2: ["woman-red-hair", { clothes: "frock", top: "green" }, turnBack(), 1],
		nv3: ["woman-artist", { clothes: "frock", top: "orange" }, dance()],
		nv4: ["woman-elf", { clothes: "frock", top: "sky" }, laugh()],
		nan1: ["boy", { top: "red" }, phone()],
		nan2: ["man-curly-hair", { top: "teal" }, shock({ face: "dazed" })],
		nan3: ["man-red-hair", { top: "navy" }, adore()],
		nv5: ["princess", { clothes: "gown", top: "gold" }, adore()],
	};
	const names = ROWS_4134.flat();
	/** Whose place each of them has taken: the teacher rages in the front row. */
	const STANDS = [5, 2, 3, 8, 1, 6, 11, 4, 9, 10, 7, 0].map((place) => names[place]);

	/** The rows behind, from the front: where their feet are, how large they look, and how far apart they stand. */
	const ROWS = [
		[-62, 0.64, 188],
		[112, 0.54, 176],
	] as const;
	/** In the front row the teacher stands nearest. */
	const FRONT = [
		[-296, -478, 0.84],
		[-100, -508, 0.92],
		[112, -520, 1.1],
		[300, -478, 0.82],
	] as const;
	function placeOf(name: string) {
		const i = names.indexOf(name);
		if (i < 4) {
			const [x, y, size] = FRONT[i];
			return { x, y, size };
		}
		const [foot, size, apart] = ROWS[Math.floor(i / 4) - 1];
		return { x: ((i % 4) - 1.5) * apart, y: foot, size };
	}

	const [WIDE, HIGH] = [640, 350];
	/** The teacher has drawn who stands where. */
	const plan = picture(
		"plan",
		WIDE,
		HIGH,
		() =>
			markup(blackboard({ width: WIDE, height: HIGH })) +
			names
				.map((name, i) =>
					at(
						40 + (i % 4) * 146,
						214 - Math.floor(i / 4) * 100,
						// In chalk, as everything there.
						markup(toned(portrait(PEOPLE[name][0], 112), "#eef5ea", 0.16)),
					),
				)
				.join(""),
	);

	/** Before the school. */
	const pavement = picture(
		"pavement",
		900,
		600,
		() =>
			box(0, 0, 900, 600, "#d8c3a8") +
			box(0, 0, 900, 14, "#a98a70") +
			times(5, (row) => box(0, 90 + row * 92, 900, 5, "#c2a98c")) +
			times(20, (i) =>
				box((i % 4) * 240 + (Math.floor(i / 4) % 2) * 120, 90 + Math.floor(i / 4) * 92, 5, 92, "#c2a98c"),
			),
	);

	/** The rows behind stand on benches. */
	const step = picture(
		"bench for a row",
		720,
		206,
		() =>
			box(10, 30, 700, 176, "#8f5f42") +
			times(5, (i) => box(26 + i * 136, 58, 124, 160, "#7d5038", 6)) +
			box(10, 34, 700, 14, "#5f3a28") +
			box(0, 0, 720, 36, "#f2cf9c", 8) +
			box(0, 26, 720, 12, "#d09a64", 5),
	);

	/** A photograph's white edge, round the whole scene. */
	const edge = picture(
		"edge",
		750,
		812,
		() => `<path d="M0 0H750V812H0zM22 22V790H728V22z" fill="#ffffff" fill-rule="evenodd"/>`,
	);

	/** With a finger in each ear. */
	const EARS = { handL: [78, 232], handR: [78, 232] } as const;
	/** She has had enough, and the board behind her says why. Who is near her ducks; who is farther away has time to look. */
	const WAITS = [
		posing({ handR: [34, 174], handL: [16, 66], lean: 5, head: 12 }, { face: "asleep" }),
		posing({ handL: [118, 150], handR: [112, 258], lean: 2, head: 4 }, { face: "angry", watches: "left" }),
		posing({ ...EARS, lean: -7, head: -8 }, { face: "fearful", watches: "up left" }),
		posing({ ...FOLDED_ARMS, lean: 6, head: 6 }, { face: "cross", watches: "right" }),
		posing({ ...EARS, lean: 9, head: 7, legL: -16 }, { watches: "right", face: "desperate" }),
		posing(
			{ handL: [132, 140], handR: [60, 60], lean: 10, head: 4, legR: 20 },
			{ face: "cross", watches: "left" },
		),
		posing({ handL: [70, 40], handR: [96, 262], lean: -6 }, { mouth: "grin", watches: "down left" }),
		posing({ handL: [62, 10], handR: [12, 150], lean: 6 }, { watches: "up right", face: "laughing" }),
		posing({ handL: [70, 120], handR: [28, 130], lean: 14, head: 6 }, { face: "fearful", watches: "right" }),
		posing({ handL: [118, 160], handR: [22, 150], lean: 6 }, { face: "laughing", watches: "left" }),
		posing(
			{ handL: [24, 120], handR: [74, 40], lean: -9, head: -6 },
			{ watches: "up left", face: "shocked" },
		),
		// She has her photograph face already.
		posing({ handL: [72, 44], handR: [116, 96], lean: -7, head: 6 }, { face: "sly", watches: "right" }),
	];

	return {
		row: {
			configId: 4134,
			levelName: "拍毕业照",
			title: "拍毕业照，全站乱了！\n照着黑板上的图排好",
			time: 150,
			tipType: "E",
		},
		card: { at: [0, -190], width: 740 },
		...itemScene(Level4134, {
			place: schoolYard(),
			things: (acts) => [
				thing(
					"",
					toned(
						brickWall({ width: 1120, height: 1120, color: "#b9d8d6", joint: "#a6c8c8" }),
						"#8fbac2",
						0.55,
					),
				).at(0, 430),
				thing("", pavement).at(0, -430),
				[-322, 322].map((x) => thing("", houseWindow({ width: 150, height: 230 })).at(x, 300)),
				// On tall phones the school has a name, too.
				thing("", signboard({ width: 420, height: 96, style: "plaque", color: "#b8432f" }))
					.at(0, 720)
					.holding(words("春风小学", 54, [380, 80], 0xffe9b0)),
				thing("plan", plan).at(0, 432).scaled(0.66),
				[1, 0].map((row) => thing("", step).at(0, ROWS[row][0] - 88)),
				names.map((name) => {
					const { x, y, size } = placeOf(name);
					return area(`at ${name}`, x, y, 190 * size, 420 * size).anchor(0.5, 0);
				}),
				[...names].reverse().map((stands) => {
					const { x, y, size } = placeOf(stands);
					const name = names[STANDS.indexOf(stands)];
					const [head, look, motion, share] = PEOPLE[name];
					const idle2 = name === "nan1" || name === "nan2" ? hug() : adore();
					const one = person(name, head, look, {
						...acts(name),
						idle: WAITS[names.indexOf(name)],
						idle2,
						photo: caught(motion, share),
					});
					return draggable(one.at(x, y).scaled(size), name);
				}),
				thing("dui", icon("check-mark-button", 96)).above(30).hidden(),
				thing("pai_zhao", edge).at(18, -72).scaled(1.1, 1.24).holding(veil("flash", "#ffffff")).hidden(),
			],
			// Over and beside him there are faces: his words stand below.
			bubbles: [
				bubble("ban_zhang", -276, -392, { below: true }),
				bubble("xiao_zhang", 92, -392, { below: true }),
			],
			items: Object.fromEntries(names.map((name) => [name, { onto: `at ${name}`, plays: cheer() }])),
			voices: {
				ban_zhu_ren: "woman",
				xiao_zhang: "oldMan",
				ban_zhang: "man",
				nv3: "woman",
				nan2: "man",
			},
			lines: {
				1: ["ban_zhu_ren", "乱站什么！照着图站好！"],
				2: ["xiao_zhang", "我站第一排？那得吸住肚子。"],
				3: ["nv3", "等等，我左脸好看，能换个方向拍吗？"],
				4: ["nan2", "后排最好！我今天没洗头。"],
				21: ["ban_zhu_ren", "不站那儿！看黑板！"],
				22: ["ban_zhu_ren", "又站错！黑板白画了？"],
				8: ["ban_zhu_ren", "都别动！三，二，一……"],
				9: ["ban_zhu_ren", "……算了，就洗这张吧。"],
			},
		}),
		hints: [
			"前排从左到右，拖成：学士帽、紫西装、黑西装、棕西装",
			"中排从左到右，拖成：粉裙子、绿裙子、橙裙子、蓝裙子",
			"后排从左到右，拖成：红衣服、青衣服、深蓝衣服、皇冠",
		],
	};
});
