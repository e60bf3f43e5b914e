import { Label, type Picture } from "../../engine";
import { Level4100 } from "../../game/subLevelCode4/Level4100";
import { ail, comeIn, nod, posing } from "../kit/figures";
import { fading, glow } from "../kit/gradients";
import type { IconName } from "../kit/iconNames";
import { icon } from "../kit/icons";
import { kitchen } from "../kit/places";
import { plate } from "../kit/plate";
import {
	at,
	box,
	cutTo,
	disc,
	faint,
	line,
	type Markup,
	markup,
	oval,
	picture,
	shape,
	stand,
	times,
} from "../kit/shapes";
import { effect } from "../kit/sounds";
import { airConditioner, counter, crate, fridge, hood, pot, stove } from "../kit/things";
import { toned } from "../kit/toned";
import { level } from "../level";
import { motto } from "../scene/motto";
import { person } from "../scene/people";
import { improves, spotScene } from "../scene/spotScene";
import { bubble } from "../scene/stage";
import { Thing, thing } from "../scene/thing";

export default level(Level4100, () => {
	const onPlate = (what: IconName) => plate(icon(what, 78));
	/** It has the colour of meat, and hardly fits on its plate. */
	const shoeSteak = picture(
		"steak with laces",
		130,
		130,
		() =>
			oval(65, 90, 64, 22, "#cfd8e2") +
			oval(65, 85, 64, 21, "#ffffff") +
			at(7, -14, markup(toned(icon("running-shoe", 116), "#b5523a", 0.6))),
	);
	/** What is clean shines. */
	const shining = (what: Picture) =>
		picture(
			`shining ${what.name}`,
			what.width,
			what.height,
			() => markup(what) + at(what.width - 84, what.height - 62, markup(icon("sparkles", 56))),
		);

	const cooker = (guest: boolean) =>
		picture(
			`cooker ${guest}`,
			240,
			250,
			() =>
				stand(stove({ width: 240, height: 220 }), 120, 250) +
				(guest
					? at(-4, 2, markup(icon("cockroach", 62))) + at(184, 4, markup(icon("cockroach", 58)))
					: at(170, 70, markup(icon("sparkles", 52)))),
		);
	/** Years of grease gather under its edge, and drop into the soup; or it is as new. */
	const extractor = (old: boolean) => {
		const clean = old ? hood() : shining(hood());
		const runs = [24, 46, 30, 62, 22, 40, 28];
		return picture(
			`extractor ${old}`,
			clean.width,
			clean.height + 60,
			() =>
				markup(clean) +
				(old
					? shape(
							`M4 122H266V136${runs.map((low, i) => `H${266 - i * 38 - 10}q-3 ${low} -9 ${low}t-9 ${-low}`).join("")}H4z`,
							"#8a6418",
						) +
						line("M12 127H258", "#d9ae4a", 5) +
						disc(133, 196, 4, "#8a6418")
					: ""),
		);
	};
	/** What stirs the soup stands in it, so deep that its lower end can't be seen. */
	const potWith = (name: string, deep: number, stirs: () => Markup) =>
		picture(
			`pot with ${name}`,
			150,
			170,
			() =>
				at(0, 84, markup(pot({ width: 150, height: 86, color: "#7f95b5" }))) +
				cutTo(0, 0, 150, deep, stirs()) +
				line(`M46 ${deep}Q75 ${deep + 7} 104 ${deep}`, "#fff0c8", 4),
		);
	const larder = (old: boolean) =>
		picture(
			`larder ${old}`,
			190,
			400,
			() =>
				markup(fridge({ width: 190, height: 400, open: true })) +
				times(3, (i) => at(50, 34 + i * 112, markup(icon(old ? "canned-food" : "tomato", 88)))) +
				(old ? at(16, 12, markup(icon("spider-web", 100))) : ""),
		);
	/** Mopped a minute ago; or somebody has walked over it since. */
	const tiles = (wet: boolean) =>
		picture(
			{ name: `tiles ${wet}`, flat: true },
			190,
			120,
			() =>
				glow(100, 88, 90, 30, "#ffffff", 0.8, 0.45) +
				(wet
					? at(58, 36, markup(icon("footprints", 78)))
					: // The mop stands in its bucket.
						oval(74, 110, 42, 8, "#7a4a3a") +
						line("M84 50L120 -60", "#b9793f", 9) +
						at(28, 28, markup(icon("bucket", 90))) +
						at(128, 62, markup(icon("sparkles", 50)))),
		);
	/** Painted this morning, roller by roller. */
	const wallPatch = (broken: boolean) =>
		picture(
			{ name: `wall ${broken}`, flat: true },
			150,
			150,
			() =>
				[
					[4, 10, 122],
					[40, 2, 132],
					[76, 14, 112],
				]
					.map(([x, y, high]) => box(x, y, 42, high, "#fff3dc", 7))
					.join("") +
				(broken
					? at(24, 28, markup(icon("hole", 80)))
					: // What is left of the paint stands on a board below.
						line("M20 130V140M62 134V146", "#fff3dc", 7) +
						box(70, 138, 80, 11, "#b9793f", 4) +
						box(84, 96, 46, 42, "#8fa5b5", 5) +
						shape("M82 92H132V104H120V118Q114 126 108 118V104H82z", "#fff3dc") +
						at(104, 52, markup(icon("paintbrush", 56))) +
						at(20, 40, markup(icon("sparkles", 56)))),
		);

	/** The same greens that are fresh afterwards. */
	const oldGreens = picture(
		"old greens",
		78,
		78,
		() => markup(toned(icon("leafy-green", 78), "#b08a2e", 0.72)) + at(44, 0, markup(icon("fly", 32))),
	);
	const freshEggs = picture("fresh eggs", 104, 104, () =>
		markup(
			plate(
				picture(
					"eggs",
					54,
					88,
					() =>
						at(-16, 36, markup(icon("egg", 52))) +
						at(18, 36, markup(icon("egg", 52))) +
						at(1, 12, markup(icon("egg", 52))),
				),
			),
		),
	);
	/** What the inspector leaves. */
	const seal = picture("seal", 290, 290, () => markup(icon("rosette", 290)) + disc(145, 145, 88, "#fff4e2"));

	/**
	 * Light falls in through the door beside us, and in it lies the shadow of somebody with a hat. It creeps over the floor, and
	 * stands up where the stove and the fridge begin; his lens is there already.
	 */
	const FLOOR = 150;
	const doorLight = picture(
		"light of a door",
		435,
		560,
		() =>
			fading(
				[
					[0, "#ffe9bd", 0],
					[1, "#ffe9bd", 0.5],
				],
				(fill) => box(44, 0, 290, FLOOR, fill),
			) +
			fading(
				[
					[0, "#ffe9bd", 0.55],
					[1, "#fff0cf", 0.95],
				],
				(fill) => shape(`M44 ${FLOOR}H334L435 330V560H196z`, fill),
			),
	);
	/** It falls on whoever stands there, too. */
	const inspector = picture("shadow of the inspector", 435, 560, () =>
		faint(
			0.58,
			// His legs and his coat lie on the floor.
			shape(
				`M112 ${FLOOR}H160L196 172Q232 190 252 262L322 392L286 408L400 560H346L262 424L268 560H212L214 430L176 436L152 300Q110 214 96 184z`,
				"#3a1a2c",
			) +
				line("M204 196L262 220L284 158", "#3a1a2c", 26) +
				// From here on it stands upright.
				line(`M286 ${FLOOR + 6}L292 118`, "#3a1a2c", 15) +
				`<circle cx="298" cy="80" r="34" fill="#fff0cf55" stroke="#3a1a2c" stroke-width="12"/>` +
				shape(
					`M112 ${FLOOR}V136Q98 126 98 98L66 92Q58 80 74 76L96 72L102 28Q136 12 172 28L178 72L200 76Q216 80 208 92L176 98Q176 126 160 136V${FLOOR}z`,
					"#3a1a2c",
				),
		),
	);

	/** He keeps upright, and hides nobody. */
	const CAUGHT = posing(
		{ handL: [26, 128], handR: [30, 110], lean: -2 },
		{ face: "shocked", watches: "right" },
	);

	return {
		row: {
			configId: 4100,
			levelName: "黑心餐厅",
			title: "检查的马上到！只来得及换8样\n干净的别动",
			time: 120,
			tipType: "E",
		},
		card: { at: [-50, -200], width: 640 },
		...spotScene(Level4100, {
			place: kitchen({ only: [], wall: "#c9d8ec", floor: "#c98a6b" }),
			things: [
				motto("干干净净", "old"),
				improves(
					"kong_tiao",
					shining(airConditioner({ width: 210, height: 96 })),
					icon("folding-hand-fan", 100),
				).at(-245, 400),
				improves("qiang", wallPatch(false), wallPatch(true)).at(-245, 258),
				improves("you_yan_ji", extractor(true), extractor(false)).at(75, 288),
				improves("bing_xiang", larder(true), larder(false)).at(275, -130),
				improves("zao_tai", cooker(true), cooker(false)).at(75, -130),
				thing("", counter({ width: 330, height: 190 })).at(-210, -35),
				improves("rou", shoeSteak, onPlate("cut-of-meat")).at(-312, 52),
				thing("", crate({ width: 112, height: 62, style: "wood" })).at(-205, 88),
				improves("ji_dan", icon("hatching-chick", 104), freshEggs).at(-205, 112),
				improves("cai", plate(oldGreens), onPlate("leafy-green")).at(-100, 52),
				improves(
					"chanzi",
					potWith("plunger", 134, () => at(75, 74, at(-66, -66, markup(icon("plunger", 132))), 1, -45)),
					potWith("spoon", 134, () => at(104, 148, markup(icon("spoon", 100)), 1, 180)),
				).at(75, 86),
				// He is at the door already.
				thing("doorLight", doorLight).at(157, -260),
				improves("di_ban", tiles(false), tiles(true)).at(266, -262),
				person(
					"lao_ban",
					"woman-red-hair",
					{ clothes: "tunic", top: "teal" },
					{
						idle: posing(
							{ handL: [26, 166], handR: [104, 96], lean: -6, head: -8, crouch: 10 },
							{ face: "alarmed", watches: "right" },
						),
						begs: posing(
							{ handL: [8, 118], handR: [8, 118], lean: 2 },
							{ face: "fearful", watches: "right" },
						),
						cheers: posing({ handL: [84, 268], handR: [10, 118], lean: 3 }, { face: "laughing" }),
					},
				)
					.at(-318, -590)
					.scaled(1.06),
				person(
					"chu_shi_shou",
					"man-cook",
					{ clothes: "apron", top: "beige", build: "thin" },
					{
						idle: posing(
							{ handL: [22, 96], handR: [150, 150], lean: 9, head: 5 },
							{ face: "sick", watches: "right", mouth: "roar" },
						),
						caught: CAUGHT,
					},
				)
					.at(-22, -660)
					.scaled(1.44),
				thing("shadow", inspector).at(128, -250).scaled(1.1),
				// Broad as he is, he stands before it.
				person(
					"chu_shi_pang",
					"man-cook",
					{ clothes: "apron", top: "sky", build: "fat" },
					{
						// He spreads his arm towards his kitchen, away from her.
						idle: posing({ handL: [24, 84], handR: [104, 204], lean: -4 }, { face: "laughing" }),
						caught: CAUGHT,
					},
				)
					.at(14, -676)
					.scaled(1.4)
					.hidden(),
				person(
					"nan",
					"man-detective",
					{ clothes: "suit" },
					{
						idle: nod(),
						come: comeIn({ length: 1.2 }),
						"41100_13_1": ail(),
						"41100_14": posing(
							{ handL: [46, 72], handR: [60, 30] },
							{ face: "happy", thing: icon("takeout-box", 120), side: "left" },
						),
					},
				)
					.at(238, -540)
					.scaled(1.08)
					.hidden(),
				thing("feng", seal)
					.at(75, 180)
					.above(17)
					.holding(new Thing("text").size(150, 80).tinted(0xd9402f).with(Label, { text: "合格", size: 62 }))
					.hidden(),
			],
			speaker: "lao_ban",
			bubbles: [bubble("lao_ban", -262, -104, { width: 270 })],
			spots: {
				rou: { by: "tap", onto: "rou", hint: "这块牛排系着鞋带", says: "这块牛排……三十九码的。" },
				chanzi: {
					by: "tap",
					onto: "chanzi",
					hint: "炒菜用的是什么？",
					says: "换成勺子！刚才那个，厕所在找它。",
				},
				jidan: { by: "tap", onto: "ji_dan", hint: "鸡蛋放太久了", says: "鸡蛋都会叫妈妈了！换新鲜的！" },
				chushi: {
					by: "tap",
					onto: "chu_shi_shou",
					hint: "厨师自己病了",
					says: [["chu_shi_pang", "弟弟感冒，我来！我从来不挑食。"]],
				},
				cai: { by: "tap", onto: "cai", hint: "那盘菜没精神了", says: "这盘青菜，比我先下班。" },
				yuzhicai: { by: "tap", onto: "bing_xiang", hint: "冰箱里结蜘蛛网了", says: "这些罐头比我还大一岁！" },
				youyanji: {
					by: "tap",
					onto: "you_yan_ji",
					hint: "锅上面在滴什么？",
					says: "擦下来的油，够炒三个月菜！",
				},
				zaotai: {
					by: "tap",
					onto: "zao_tai",
					hint: "灶台上有客人，没买单",
					says: "蟑螂先生，您的座位取消了！",
				},
				kongtiao: { by: "tap", onto: "kong_tiao", says: "空调是新买的！你换成了扇子？！" },
				qiang: { by: "tap", onto: "qiang", says: "墙是早上刷的！现在……有个洞。" },
				diban: { by: "tap", onto: "di_ban", says: "地板刚拖好！谁踩的？……是我。" },
			},
			voices: { lao_ban: "woman", chu_shi_pang: "man", nan: "man" },
			lines: {
				1: ["lao_ban", "前老板……太黑了！"],
				2: ["lao_ban", "检查的马上到，只来得及换八样！"],
				21: ["nan", "这牛排……怎么系着鞋带？呕。"],
				22: ["nan", "这锅汤，是用马桶吸搅的？！呕。"],
				23: ["nan", "我点的荷包蛋，刚刚喊我妈妈！"],
				24: ["nan", "厨师的脸，比青菜还绿！"],
				25: ["nan", "青菜是黄的，苍蝇倒很新鲜！"],
				26: ["nan", "冰箱里的蜘蛛，都当上爷爷了！"],
				27: ["nan", "油烟机，往我帽子上加了一勺油！"],
				28: ["nan", "灶台上的蟑螂，刚才跟我握手了！"],
				15: ["lao_ban", "您闭上眼睛，数到一万，行吗？"],
				16: ["nan", "干净！合格！……能打包一份吗？"],
				1002: effect("knock", "4100_inspection"),
			},
		}),
	};
});
