import { Level4134, ROWS_4134 } from "../../game/subLevelCode4/Level4134";
import { adore, cheer, type HeadName, type Look, phone, portrait } from "../kit/figures";
import type { IconName } from "../kit/icons";
import { schoolYard } from "../kit/places";
import { at, box, markup, picture } from "../kit/shapes";
import { blackboard } from "../kit/things";
import { cover } from "../kit/thumbs";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { person } from "../scene/people";
import { area, thing } from "../scene/thing";
import { draggable } from "../scene/toolkit";

/** How they look, in the order of the rows. */
const PEOPLE: Readonly<Record<string, readonly [HeadName & IconName, Look]>> = {
	ban_zhang: ["man-student", { top: "blue" }],
	ban_zhu_ren: ["woman-curly-hair", { clothes: "suit", top: "purple" }],
	xiao_zhang: ["old-man", { clothes: "suit", top: "black" }],
	jiao_dao_zhu_ren: ["man-bald", { clothes: "suit", top: "brown" }],
	nv1: ["girl", { clothes: "frock", top: "pink" }],
	nv2: ["woman-red-hair", { clothes: "frock", top: "green" }],
	nv3: ["woman-artist", { clothes: "frock", top: "orange" }],
	nv4: ["woman-elf", { clothes: "frock", top: "sky" }],
	nan1: ["boy", { top: "red" }],
	nan2: ["man-curly-hair", { top: "teal" }],
	nan3: ["man-red-hair", { top: "navy" }],
	nv5: ["princess", { clothes: "gown", top: "gold" }],
};
const names = ROWS_4134.flat();
/** Whose place each of them has taken. */
const STANDS = names.map((_, i) => names[(i * 5 + 7) % 12]);

const X = 172;
const placeOf = (name: string) => {
	const i = names.indexOf(name);
	return [((i % 4) - 1.5) * X, -500 + Math.floor(i / 4) * 205] as const;
};

const [WIDE, HIGH] = [440, 250];
/** The teacher has drawn who stands where. */
const plan = picture(
	"plan",
	WIDE,
	HIGH,
	() =>
		markup(blackboard({ width: WIDE, height: HIGH })) +
		names
			.map((name, i) =>
				at(52 + (i % 4) * 92, 162 - Math.floor(i / 4) * 70, markup(portrait(PEOPLE[name][0], 62))),
			)
			.join(""),
);

export default level(Level4134, () => ({
	row: {
		configId: 4134,
		levelName: "拍毕业照",
		title: "照着黑板上的图，让大家站好",
		time: 150,
		tipType: "E",
	},
	thumb: cover("camera-with-flash", { beside: "graduation-cap" }),
	...itemScene(Level4134, {
		place: schoolYard(),
		things: (acts) => [
			thing("plan", plan).at(0, 390),
			names.map((name) => area(`at ${name}`, ...placeOf(name), 90, 110)),
			[...names].reverse().map((name) => {
				const [head, look] = PEOPLE[name];
				const one = person(name, head, look, { ...acts(name), idle2: name === "nan1" ? phone : adore() });
				return draggable(one.at(...placeOf(STANDS[names.indexOf(name)])).scaled(0.46), name);
			}),
			thing(
				"pai_zhao",
				picture("flash", 900, 1700, () => box(0, 0, 900, 1700, "#ffffff")),
			).hidden(),
		],
		items: Object.fromEntries(names.map((name) => [name, { onto: `at ${name}`, plays: cheer() }])),
		voices: { ban_zhu_ren: "woman", xiao_zhang: "oldMan" },
		lines: {
			1: ["ban_zhu_ren", "谁让你们乱站的？图都画好了，照着站！"],
			8: ["xiao_zhang", "三，二，一……等等，我的假牙呢？"],
		},
	}),
	hints: ["前排：班长、班主任、校长、教导主任", "中间一排：四位女同学", "后排：三位男同学和公主"],
}));
