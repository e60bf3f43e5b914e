import { Level4042, MAN_4042, WOMAN_4042 } from "../../game/subLevelCode4";
import { adore, breathe, type Look, laugh, type Motion, wave } from "../kit/figures";
import { type IconName, icon } from "../kit/icons";
import { corridor } from "../kit/places";
import { box, disc, line, oval, picture, shape } from "../kit/shapes";
import { carpet, door, table } from "../kit/things";
import { cover } from "../kit/thumbs";
import { dialogue, level } from "../level";
import { person } from "../scene/people";
import { items, stage } from "../scene/stage";
import { tell } from "../scene/steps";
import { thing } from "../scene/thing";
import { accepts, acceptsEach, item, tells } from "../scene/toolkit";

/** The guard's spare clothes, on a hanger. */
const uniform = picture(
	"uniform",
	120,
	130,
	() =>
		line("M60 30V14q0 -10 10 -10", "#8b94a3", 5) +
		shape("M38 28L60 38L82 28L116 52L100 76L90 68V126H30V68L20 76L4 52z", "#5087ff") +
		box(56, 38, 8, 88, "#2f3e57") +
		disc(78, 62, 8, "#ffcf4a"),
);

const mud = picture(
	"mud",
	120,
	130,
	() =>
		oval(34, 34, 30, 20, "#6e4526") +
		oval(84, 84, 34, 24, "#6e4526") +
		disc(78, 22, 9, "#6e4526") +
		disc(22, 96, 12, "#6e4526") +
		disc(54, 66, 7, "#6e4526"),
);

const muddy: Look = { clothes: "tunic", top: "white", wears: mud };

/** A look for each name in a table of the script: the row and the place in it tell which things are worn. */
const looks = (
	table: readonly (readonly string[])[],
	look: (row: number, bits: number) => Look,
): Record<string, Motion> =>
	Object.fromEntries(
		table.flatMap((names, row) => names.map((name, bits) => [name, breathe({ look: look(row, bits) })])),
	);

const womanWears = (row: number, bits: number): Look => ({
	clothes: row % 2 ? "gown" : "tunic",
	wears: bits % 2 ? undefined : mud,
	hat: bits > 1 ? icon("womans-hat", 150) : undefined,
	holds: row > 1 ? icon("scroll", 100) : undefined,
});
const woman = { ...looks(WOMAN_4042, womanWears), idle4042_16: laugh({ look: womanWears(3, 3) }) };

const tie = picture(
	"tie",
	60,
	92,
	() =>
		shape("M18 4H42L36 22H24z", "#c4282e") +
		shape("M24 22H36L46 70L30 88L14 70z", "#e8505b") +
		line("M21 46L38 36M18 62L42 50M24 76L43 64", "#ffd95e", 5),
);

const man = looks(MAN_4042, (row, bits) => ({
	...(row ? { clothes: "uniform", top: "blue" } : {}),
	wears: bits > 1 ? tie : undefined,
	holds: bits % 2 ? icon("key", 80) : undefined,
}));

/** Whoever takes an item tells the level. */
const taken = [tell(Level4042, "TriggerCall")];

const gift = (name: string, look: IconName, x: number) => thing(name, icon(look, 84)).at(x, 52).hidden();

export default level(Level4042, () => ({
	row: {
		configId: 4042,
		levelName: "富豪晚宴",
		title: "扮成富豪，混进晚宴！",
		time: 150,
		tipType: "E",
	},
	thumb: cover("top-hat", { beside: "money-bag" }),
	...stage({
		place: corridor({ only: ["lamps"], wall: "#f6d6da", floor: "#c98f7c" }),
		things: [
			thing("carpet", carpet({ width: 420, height: 130, color: "#e8505b" })).at(130, -200),
			thing("hall", door({ style: "palace", open: true, width: 230, height: 400 })).at(130, 70),
			person("nan2", "man", { clothes: "uniform", top: "blue", wears: tie }, { idle: wave })
				.at(130, -150)
				.scaled(0.66)
				.hidden(),
			thing("door", door({ style: "palace", width: 230, height: 400 })).at(130, 70),
			acceptsEach(
				thing("gifts", table({ width: 300, height: 190, cloth: "#ffffff" })).at(-240, -85),
				["2jintiao", "11renshendai"],
				taken,
			),
			gift("jintiao1", "chocolate-bar", -335),
			gift("3renshendai", "shopping-bags", -248),
			gift("4fangchangzheng", "dog", -162),
			accepts(
				person(
					"baobiao",
					"man-bald",
					{ clothes: "suit", top: "black", face: "angry" },
					{
						idle4042_7_1: breathe,
						idle4042_7_2: adore,
						idle4042_8: laugh,
					},
				)
					.at(295, -190)
					.scaled(0.72),
				"qian",
				taken,
			),
			item("7left", uniform, tells(Level4042, "baobiaoyifuClick", "baobiaoyifuEnd"))
				.at(-75, 330)
				.hidden(),
			acceptsEach(
				person("nan1", "man", { top: "green", clothes: "tshirt" }, man).at(95, -270).scaled(0.76),
				["carKey", "chain", "7left"],
				taken,
			),
			acceptsEach(
				person("nv1", "woman", muddy, woman).at(-75, -270).scaled(0.76),
				["deed", "11renshen", "hat", "soap"],
				taken,
			),
			item("2jintiao", "chocolate-bar").at(-320, -300),
			item("11renshendai", "shopping-bags").at(200, -300),
			items(
				[
					item("deed", "scroll", tells(Level4042, "fczClick", "fczEnd")),
					item("carKey", "key"),
					item("chain", tie),
					item("qian", "red-envelope", tells(Level4042, "qianClick", "qianEnd")),
					item("hat", "womans-hat"),
					item("soap", "soap"),
					item("11renshen", "carrot", tells(Level4042, "renshen2ifuClick", "renshen2ifuEnd")).hidden(),
				],
				{ columns: 7, cell: 98 },
			),
		],
		bubbles: ["nv1", "nan1", "nan2", "baobiao"],
	}),
	hints: [
		"地上的“金条”是见面礼，放到礼物桌上",
		"袋子里的“人参”也是见面礼",
		"把房产证交给小丽",
		"把车钥匙交给阿强",
		"给阿强系上领带",
		"给保安塞个红包",
		"保安让出了一套制服，给阿强穿上",
		"让小丽吃根“人参”，她有力气去换晚礼服",
		"小丽还缺一顶贵妇帽",
		"小丽的衣服沾了泥，用肥皂洗洗",
	],
	speech: dialogue(
		{ nv1: "woman", nan1: "man", nan2: "man", baobiao: "monster" },
		["nv1", "龙虾随便吃，只放富豪进！我管房子，你管车子！"],
		["nan1", "金条摆好！咦，谁在上面咬了一口？巧克力味的。"],
		["nv1", "百年人参！其实是昨天买的胡萝卜。哎，掉出来一根！"],
		["nv1", "房产证！房子虽小，我家旺财住得很满意。"],
		["nan1", "车钥匙到手！车停在超市门口，里面还能放白菜。"],
		["nan1", "领带一系，呼吸都变贵了！"],
		["baobiao", "鸡腿券？我什么都没看见。备用制服，挂那儿了。"],
		["nan1", "制服真合身，我差点把自己拦在门外！"],
		["nv1", "啃根胡萝卜，跑两圈，晚礼服就穿上啦！"],
		["nv1", "贵妇帽！帽檐够大，能多装两只虾。"],
		["nv1", "洗干净了才知道，我的衣服原来是白的！"],
		["nan2", "亲爱的，我混进来啦！……就是得站到下班。"],
	),
}));
