import { Level4089 } from "../../game/subLevelCode4/Level4089";
import { cheer, inTwoHands, type Look, lie, type Motion, nod, posing, work } from "../kit/figures";
import type { IconName } from "../kit/iconNames";
import { icon } from "../kit/icons";
import { laidOut } from "../kit/laidOut";
import { room } from "../kit/places";
import { at, box, disc, hang, line, markup, picture, resized, shape, stand, times } from "../kit/shapes";
import { bed, board, table, television } from "../kit/things";
import { smallStool } from "../kit/things/smallStool";
import { level } from "../level";
import { person } from "../scene/people";
import { exchanged, improves, spotScene } from "../scene/spotScene";
import { bubble } from "../scene/stage";
import { thing } from "../scene/thing";

export default level(Level4089, () => {
	const framedSign = (what: IconName) =>
		picture(
			{ name: `sign ${what}`, tells: true },
			150,
			130,
			() =>
				box(0, 0, 150, 130, "#9c6d45", 14) +
				box(10, 10, 130, 110, "#fff8e8", 8) +
				at(33, 23, markup(icon(what, 84))),
		);

	const screen = (what: IconName) =>
		picture(
			{ name: `screen ${what}`, tells: true },
			230,
			170,
			() => markup(television({ width: 230, height: 170, on: true })) + at(71, 26, markup(icon(what, 88))),
		);

	/** The kneading table, and what they lie on now. */
	const kneading = picture(
		"kneading table",
		340,
		230,
		() =>
			stand(table({ width: 340, height: 150 }), 170, 230) +
			times(4, (i) => at(24 + i * 74, 18, markup(icon("dumpling", 72)))),
	);
	const couch = picture("couch", 340, 230, () =>
		stand(bed({ style: "sickbed", width: 340, height: 180 }), 170, 230),
	);

	const pin = picture(
		"rolling pin",
		250,
		50,
		() =>
			box(0, 16, 250, 18, "#6f3f22", 9) +
			box(44, 0, 162, 50, "#b9692f", 16) +
			box(52, 7, 146, 10, "#dc9152", 5),
	);

	/** The next ones are done. */
	const steamer = inTwoHands(
		picture(
			"bamboo steamer",
			170,
			130,
			() =>
				line("M50 30q-10 -14 0 -28M86 26q-10 -14 0 -26M122 30q-10 -14 0 -28", "#ffffffb0", 7) +
				hang(icon("dumpling", 62), 56, 54) +
				hang(icon("dumpling", 62), 112, 54) +
				box(4, 68, 162, 56, "#c98d4e", 12) +
				box(4, 68, 162, 14, "#eec083", 7) +
				line("M10 100H160", "#8f5a2c", 5),
		),
		0.46,
		0.2,
	);
	/** The guest sits on what he takes for a couch, and holds on to his towel. */
	const cowers = posing(
		{ handL: [26, 112], handR: [18, 128], lean: 8, head: 6, crouch: 12 },
		{ face: "fearful", watches: "down right" },
	);
	const sitting: Motion = { ...cowers, at: (time) => ({ ...cowers.at(time), seat: "sits" }) };

	/** What her mistress has on already, and the apprentice wears instead of her apron. */
	const COAT: Look = { clothes: "uniform", top: "mint" };

	/** Dough round a guest, with eighteen pleats. */
	const wrapper = picture("dumpling wrapper", 250, 170, () => {
		const rim = (i: number) => (Math.PI * (i + 0.5)) / 18;
		return (
			times(18, (i) => disc(125 - 108 * Math.cos(rim(i)), 140 - 116 * Math.sin(rim(i)), 17, "#f2d9ab")) +
			shape("M14 140A111 116 0 0 1 236 140Q236 166 200 166H50Q14 166 14 140z", "#fdf0d2") +
			times(18, (i) => {
				const [x, y] = [Math.cos(rim(i)), Math.sin(rim(i))];
				return line(`M${125 - 106 * x} ${140 - 112 * y}L${125 - 84 * x} ${140 - 88 * y}`, "#dcb97f", 5);
			})
		);
	});
	const scallions = picture("chopped scallions", 210, 70, () =>
		times(16, (i) => {
			const [x, y] = [14 + ((i * 53) % 184), 12 + ((i * 29) % 48)];
			return disc(x, y, 10, i % 2 ? "#4fa64a" : "#7cc66a") + disc(x, y, 4, "#eaf7d8");
		}),
	);

	/** It hangs from a stand of its own: below the shelf is the television. */
	const chime = picture(
		"wind chime on a stand",
		80,
		96,
		() => line("M12 92H66M18 92V10Q18 4 24 4H46V14", "#8a5a35", 6) + hang(icon("wind-chime", 74), 46, 46),
	);

	return {
		row: {
			configId: 4089,
			levelName: "正规按摩",
			title: "这儿上礼拜还是饺子馆！\n换掉12样，再请客人躺下",
			time: 120,
			tipType: "E",
		},
		card: { at: [-60, 20], width: 720 },
		...spotScene(Level4089, {
			place: room({ wall: "#9cc7bd", freeCorners: true, seed: 7 }),
			things: [
				thing("", board({ width: 490 })).at(-116, 412),
				thing("", board({ width: 260 })).at(235, 206),
				exchanged("jiang", "sake", "lotion-bottle", -318, 426, 86).inSight(),
				exchanged("suan", "garlic", "candle", -236, 426, 80).inSight(),
				exchanged("lajiao", "hot-pepper", "rose", -156, 426, 80),
				exchanged("kuaizi", "chopsticks", "sewing-needle", -78, 426, 80),
				exchanged("guo", "pot-of-food", "bucket", 6, 426, 88).inSight(),
				improves("laba", icon("megaphone", 80), chime).at(90, 426).inSight(),
				improves("dianshi", screen("cooking"), screen("beach-with-umbrella")).at(235, 218),
				improves("caidan", framedSign("dumpling"), framedSign("foot")).at(235, 440),
				person(
					"girl",
					"woman-cook",
					{ clothes: "apron", top: "red", holds: steamer },
					{ idle: nod(), "4089_9": cheer() },
					{ yifu: { ...COAT, holds: undefined }, tou: { head: "woman-curly-hair", hair: "#3a2a2e" } },
				)
					.at(-96, -140)
					.scaled(0.8),
				improves("chuang", kneading, couch).at(-64, -200).scaled(1.2),
				thing("", resized(smallStool, 1.5)).at(-252, -196),
				person(
					"nan",
					"man-bald",
					{ clothes: "towel", top: "white" },
					{
						idle: sitting,
						"4089_14": lie({ face: "content" }),
					},
				)
					.at(-252, -262)
					.scaled(1.16),
				thing("wrapper", wrapper).at(-8, -72).hidden(),
				thing("scallions", scallions).at(-20, -70).hidden(),
				person(
					"nv",
					"woman",
					{ ...COAT, holds: inTwoHands(pin, 0.42, 0) },
					{
						idle: posing(
							{ handL: [128, 84], handR: [-30, 104], lean: 10, head: 4 },
							{ face: "sly", watches: "left", carries: true },
						),
						"4089_9": cheer(),
						"4089_14": work({ side: "left", face: "happy" }),
					},
					{ shou: { holds: icon("gloves", 70) } },
				)
					.at(226, -300)
					.scaled(1.26),
			],
			tray: { columns: 6 },
			speaker: "nv",
			// Narrow enough to leave the guest's face free.
			bubbles: [bubble("nv", 190, 140, { width: 236 })],
			spots: {
				1: {
					look: "bed",
					onto: "chuang",
					hint: "床拖给中间摆饺子的桌子",
					says: "案板换成床！小心，那边还有面粉。",
				},
				2: {
					look: "foot",
					onto: "caidan",
					hint: "脚丫拖给右上角的饺子画",
					says: "“三鲜馅”换成\n“足三里”，\n都带个三。",
				},
				3: {
					look: "lotion-bottle",
					onto: "jiang",
					hint: "粉色瓶子拖给架子最左边的酒瓶",
					says: "料酒换精油。刚才那位，很入味。",
				},
				4: {
					look: "bucket",
					onto: "guo",
					hint: "水桶拖给架子上的汤锅",
					says: "煮饺子的锅不能泡脚？好吧，换桶。",
				},
				5: {
					look: "candle",
					onto: "suan",
					hint: "白蜡烛拖给架子上的大蒜",
					says: "大蒜撤了，点香薰。有蒜味的吗？",
				},
				6: {
					look: "rose",
					onto: "lajiao",
					hint: "玫瑰拖给架子上的辣椒",
					says: "撒花瓣，不撒辣椒。这回记住了！",
				},
				7: {
					look: "wind-chime",
					onto: "laba",
					hint: "风铃拖给架子上的喇叭",
					says: "喇叭换风铃。叮！客人熟了。",
				},
				8: {
					look: "sewing-needle",
					onto: "kuaizi",
					hint: "针线拖给架子上的筷子，扎针用",
					says: "筷子换成\n银针。夹客人，\n客人不乐意。",
				},
				9: {
					look: laidOut(COAT),
					onto: "girl",
					hint: "绿衣服给中间穿围裙的徒弟",
					says: "徒弟，脱围裙！别再问客人要几两。",
				},
				10: {
					look: "ribbon",
					onto: "girl",
					lands: { at: [40, 398], size: 95, on: "girl" },
					hint: "蝴蝶结给戴厨师帽的徒弟",
					says: [["girl", "帽子也摘？那我怎么找得到我自己？"]],
				},
				11: {
					look: "gloves",
					onto: "nv",
					hint: "紫手套给拿擀面杖的师傅",
					says: "擀面杖放下……\n客人不用\n擀成圆的。",
				},
				12: {
					look: "beach-with-umbrella",
					onto: "dianshi",
					hint: "沙滩伞拖给右边的电视，看海",
					says: "换成看海！一放美食，客人的肚子就伴奏。",
				},
				13: { by: "tap", onto: "nan", hint: "12样都换好以后，点一下裹浴巾的客人" },
				nan: { by: "right" },
			},
			voices: { nan: "man", nv: "woman", girl: "girl" },
			lines: {
				1: ["nan", "怎么有股\n韭菜味？"],
				2: ["nv", "正规的！上礼拜刚……装修过。"],
				20: ["girl", "师傅，水开了！客人先下锅吗？"],
				21: ["nv", "我早换好了！\n还有人没换呢。"],
				22: ["nv", "我这头发够正规！\n还有别人呢。"],
				23: ["girl", "这是师傅干活用的！"],
				24: ["girl", "花瓣？压不住这股蒜味！"],
				25: ["girl", "蜡烛撒水里？会灭的！"],
				26: ["nan", "先不躺！\n我怎么闻着像饺子馆？"],
				15: ["nan", "等等……你往我背上撒葱花干什么？！"],
				16: ["nan", "真舒服！就是……怎么捏了十八个褶？"],
			},
		}),
	};
});
