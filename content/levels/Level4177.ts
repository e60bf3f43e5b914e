import { Level4177 } from "../../game/subLevelCode4/Level4177";
import { adore, breathe, cheer, dance, drink, eat, shake, shiver, sleep, sweat, talk } from "../kit/figures";
import { grip } from "../kit/handle";
import type { IconName } from "../kit/iconNames";
import { icon } from "../kit/icons";
import { room } from "../kit/places";
import { box, disc, dots, faint, hang, line, picture, shape } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { fridge, windowFrame } from "../kit/things";
import { glassOfWater } from "../kit/things/glassOfWater";
import { scarf } from "../kit/things/scarf";
import { level } from "../level";
import { barScene } from "../scene/barScene";
import { motto } from "../scene/motto";
import { animal, moving } from "../scene/people";
import { higher } from "../scene/tall";
import { area, group, thing } from "../scene/thing";

export default level(Level4177, () => {
	/** The quilt goes over whatever is under it: a camel has a hump there, too. */
	const over = picture(
		"quilt over a camel",
		372,
		300,
		() =>
			shape(
				"M10 146Q40 122 96 130Q160 124 186 40Q226 -8 270 34Q296 64 340 70Q372 90 366 284Q320 300 276 284T190 288T100 284T8 280Q-4 210 10 146z",
				"#ffc36b",
			) +
			shape(
				"M10 146Q40 122 96 130Q160 124 186 40Q226 -8 270 34Q296 64 340 70Q366 82 367 116Q330 100 286 84Q240 26 204 76Q170 158 96 158Q44 150 6 174Q5 160 10 146z",
				"#fff6e4",
			) +
			dots("#ff9a3d", 14, [
				[60, 196],
				[140, 200],
				[232, 120],
				[300, 170],
				[90, 250],
				[220, 240],
				[320, 250],
			]) +
			faint(
				0.16,
				line(
					"M40 176Q66 220 50 270M150 150Q128 200 154 274M236 90Q284 180 262 270M320 120Q340 200 326 268",
					"#3a3340",
					9,
				),
			),
	);
	const half = (name: string, color: string, spots: string) =>
		picture(
			name,
			330,
			190,
			() =>
				// It sinks between the body and the edge of the bed.
				shape(
					"M12 34Q54 2 120 6T236 4T320 36Q336 110 322 176Q288 196 250 180T168 184T84 180T8 176Q-6 100 12 34z",
					color,
				) +
				shape(
					"M12 34Q54 2 120 6T236 4T320 36Q326 56 326 70Q270 40 232 42T118 44T5 70Q5 50 12 34z",
					"#ffffff",
				) +
				dots(spots, 14, [
					[60, 90],
					[150, 120],
					[250, 86],
					[96, 150],
					[210, 156],
					[290, 130],
				]) +
				faint(0.16, line("M40 48Q70 110 52 178M138 48Q118 120 146 180M252 48Q286 104 262 178", "#3a3340", 9)),
		);
	const band = picture(
		"stretched scarf",
		100,
		34,
		() => box(0, 0, 100, 34, "#f0464d") + box(0, 12, 100, 9, "#ffffff"),
	);
	const heated = picture(
		"heated blanket",
		92,
		80,
		() => box(2, 6, 88, 68, "#f0464d", 12) + line("M16 24H76V42H16V60H76", "#ffcf4a", 7),
	);
	const lolly = picture(
		{ name: "ice lolly", held: grip(0, 0.42) },
		64,
		110,
		() =>
			box(26, 72, 12, 38, "#e0b27a", 5) + box(6, 0, 52, 82, "#7fd0f7", 24) + box(17, 12, 9, 50, "#c9edfd", 5),
	);
	/** The quilt hangs down over what grows under the bed: one green arm can be seen. */
	const hem = picture(
		"hem of the quilt",
		346,
		84,
		() =>
			box(202, 36, 20, 48, "#4fae5c", 10) +
			shape(
				"M0 0H346V38Q328 56 310 40T274 40T238 40T202 40T166 40T130 40T94 40T58 40T22 40L0 34z",
				"#e9a552",
			) +
			dots("#ff9a3d", 11, [
				[50, 24],
				[140, 34],
				[262, 24],
			]),
	);
	/** It hangs to the ground at the foot of the bed, where a camel's legs would be seen. */
	const fallen = picture(
		"end of the quilt",
		110,
		440,
		() =>
			shape("M2 60Q30 10 60 40Q112 90 108 430Q84 416 58 428T4 424Q22 250 2 60z", "#e9a552") +
			line("M54 90Q70 250 50 390", "#c98439", 7),
	);
	const pillow = picture(
		"pillow",
		300,
		150,
		() =>
			shape("M16 20Q150 -10 284 20Q308 76 284 134Q150 156 16 134Q-8 76 16 20z", "#f3ead9") +
			line("M30 34Q60 46 66 66M270 34Q240 46 234 66", "#d9cbb4", 6),
	);
	/** Dark beneath, and legs to stand on. */
	const frame = picture(
		"bed's frame",
		720,
		150,
		() =>
			box(30, 20, 660, 96, "#4a2a2c") +
			box(0, 0, 720, 40, "#8a4f30", 12) +
			[8, 668].map((x) => box(x, 30, 44, 116, "#7a4329", 8)).join(""),
	);
	/** It has snowed on her half. */
	const snowed = picture(
		"snow on the quilt",
		330,
		190,
		() =>
			shape("M0 14Q20 -6 60 4T150 2T250 4T330 14V58Q300 84 268 62T196 70T120 60T52 72T0 58z", "#ffffff") +
			[
				[70, 116, 62],
				[168, 136, 74],
				[268, 112, 58],
			]
				.map(([x, y, size]) => hang(icon("snowflake", size), x, y))
				.join(""),
	);
	const coil = (name: string, ground: string, wire: string) =>
		picture(
			name,
			330,
			170,
			() =>
				box(0, 0, 330, 170, ground, 24) +
				line(
					"M30 34H292Q312 34 312 51T292 68H40Q20 68 20 85T40 102H292Q312 102 312 119T292 136H30",
					wire,
					11,
				),
		);
	/** It sits high enough to see the eyes. */
	const sunHat = picture("mother's hat", 70, 136, () => hang(icon("womans-hat", 70), 35, 35));
	/** How it all began. */
	const wedding = picture(
		"wedding picture",
		200,
		170,
		() =>
			box(0, 0, 200, 170, "#c9853f", 10) +
			box(14, 14, 172, 142, "#ffe9ef", 4) +
			hang(icon("penguin", 84), 62, 100) +
			hang(icon("camel", 100), 132, 96) +
			hang(icon("top-hat", 34), 116, 42) +
			hang(icon("red-heart", 32), 92, 42),
	);
	const kept = (key: string, what: IconName, size: number, x: number, y: number) =>
		thing(key, icon(what, size)).at(x, y).hidden();

	return {
		row: {
			configId: 4177,
			levelName: "情侣入睡",
			title: "企鹅嫁给了骆驼，谁也睡不着！\n一边变冬天，一边变夏天",
			time: 180,
			tipType: "E",
		},
		...barScene(Level4177, {
			// Both fill their bed, and later a third one lies between them.
			isFixed: true,
			place: room({ time: "night" }),
			things: (acts) => [
				motto("冷暖自知", "old"),
				higher(thing("window", windowFrame({ time: "night", width: 200, height: 230 })).at(-70, 370), 110),
				higher(thing("", wedding).at(200, 390), 110),
				moving("bxg", fridge({ width: 130, height: 280 }), { shakes: shake() }).at(-300, -30),
				thing(
					"headboard",
					picture(
						"headboard",
						720,
						330,
						() =>
							[6, 680]
								.map((x) => box(x, 34, 34, 296, "#7a4329", 6) + disc(x + 17, 22, 21, "#c98752"))
								.join("") +
							shape("M34 84Q360 -48 686 84V330H34z", "#8a4f30") +
							shape("M60 112Q360 -6 660 112V330H60z", "#b5744f") +
							line("M160 80V330M260 60V330M360 54V330M460 60V330M560 80V330", "#8a4f30", 8),
					),
				).at(0, -150),
				thing("", pillow).at(-180, -62),
				thing("", pillow).at(180, -62),
				animal(
					"penguin",
					"penguin",
					{ size: 375, shadow: false, hand: [-0.34, 0.1] },
					{
						...acts("penguin"),
						idle: sweat({ face: "desperate" }),
						idle2: breathe({ face: "content" }),
						sleeps: sleep(),
					},
					{ scarf: { wears: scarf() } },
				).at(-184, -172),
				animal(
					"camel",
					"camel",
					{ size: 540, shadow: false, hand: [-0.42, 0.05] },
					{
						...acts("camel"),
						idle: shiver({ face: "tired" }),
						idle2: breathe({ face: "content" }),
						sleeps: breathe({ face: "asleep" }),
					},
					{ scarf: { wears: scarf() } },
				).at(200, -390),
				animal(
					"po_po",
					"penguin",
					{ size: 206, shadow: false, hat: sunHat },
					{ idle: talk(), sleeps: sleep() },
				)
					.at(-66, -194)
					.hidden(),
				// Its front hides whose feet are under the quilt.
				thing("", frame).at(0, -372),
				thing("", fallen).at(390, -255),
				thing("sheet", hem).at(184, -346),
				thing("cold half", half("cold half", "#8fd0f5", "#ffffff"))
					.at(-176, -212)
					.scaled(1.1, 1.08),
				thing("hot half", over).at(192, -136).scaled(1.05, 1.22),
				group(
					"cold",
					thing("snow", snowed).at(-168, -215).hidden(),
					kept("ice", "ice", 96, -296, -152),
					kept("snowman", "snowman", 130, -300, 305),
				),
				group(
					"hot",
					thing("blanket", coil("heated blanket on the bed", "#d8434c", "#f08a6a"))
						.at(168, -222)
						.hidden(),
					thing("warm", coil("glowing blanket", "#f0464d", "#ffd95e"))
						.at(168, -222)
						.hidden(),
					kept("cactus", "cactus", 120, 308, -60),
					group(
						"socks",
						thing("", icon("socks", 84)).at(60, -312),
						thing("", icon("socks", 84)).at(170, -312),
					).hidden(),
					kept("sun", "sun", 150, 270, 190),
				),
				area("middle", 0, -100, 90, 160),
				thing("stretched", band).anchor(0, 0.5).at(-175, -26).above(2).hidden(),
				thing("plug", icon("electric-plug", 90)).at(325, -300).hidden(),
			],
			items: {
				ice: {
					look: "ice",
					plays: adore({ thing: null }),
					hint: "企鹅那边太热，床上放块凉的",
					says: "啊——屁股凉了，心就静了。",
				},
				skate: {
					look: "ice-skate",
					plays: adore({ thing: null }),
					lands: { at: [-145, -235], size: 92 },
					hint: "企鹅做梦都想滑一圈",
					says: "穿冰鞋睡！梦里先滑三圈！",
				},
				snowflake: {
					look: "snowflake",
					plays: cheer({ thing: null }),
					hint: "企鹅想家了，家里天天下什么？",
					says: "下雪了！像我家客厅！",
				},
				snowman: {
					look: "snowman",
					plays: cheer({ thing: null }),
					hint: "给企鹅找个老乡",
					says: "表哥！你怎么来了？",
				},
				fish: { look: "fish", plays: eat, hint: "企鹅睡前想吃点什么？", says: "睡前一条鱼，梦里都是海。" },
				popsicle: {
					look: lolly,
					at: [-300, 120],
					plays: eat,
					hint: "水放进冰箱，会变成什么？",
					says: "冰棍！自己冻的就是香！",
				},
				scarf: {
					look: icon("scarf", 100),
					held: icon("scarf", 100),
					// His own neck is half under the quilt.
					lands: { at: [92, -62], size: 108, look: scarf() },
					plays: adore,
					hint: "企鹅的围巾太热了，拉过去给骆驼",
					says: "丈母娘织的围巾！……还是我戴吧。",
				},
				tea: {
					look: "teacup-without-handle",
					plays: drink,
					hint: "骆驼冷，喝口热的",
					says: "热茶下肚，两个驼峰都暖了。",
				},
				cactus: {
					look: icon("cactus", 90),
					at: [168, -346],
					plays: cheer({ thing: null }),
					hint: "床单往下拉，床底有骆驼的老朋友",
					says: "仙人掌！抱一……还是别抱了。",
				},
				socks: {
					look: "socks",
					plays: dance({ thing: null }),
					hint: "骆驼脚冷，要四只",
					says: "两双！四只脚，一只不少！",
				},
				plug: { by: "up", hint: "铺好电热毯，再把插头往上插", says: [["camel", "通电了！沙漠的感觉！"]] },
				pepper: { look: "hot-pepper", plays: eat, hint: "从里往外热", says: "辣！！我能再走三千里！" },
				sun: {
					look: "sun",
					plays: adore({ thing: null }),
					hint: "骆驼那边缺个太阳",
					says: "半夜出太阳！这才像家！",
				},
				phone: {
					look: "telephone-receiver",
					onto: ["middle", "penguin", "camel"],
					hint: "电话放在两人中间，会有人来",
					says: [
						["po_po", "听说你们睡不着？妈来陪你们睡！"],
						["camel", "……妈，您睡中间啊？"],
					],
				},
				kiss: {
					look: "kiss-mark",
					plays: adore,
					onto: ["camel", "penguin"],
					lands: { at: [55, 214], on: "penguin", size: 50, turned: 14 },
					hint: "睡前，别忘了晚安吻",
					says: "晚安，小冰块。",
				},
				water: { look: glassOfWater, onto: "bxg" },
				sheet: { by: "down" },
				blanket: {
					look: heated,
				},
			},
			voices: { penguin: "girl", camel: "man", po_po: "oldWoman" },
			lines: {
				1: ["penguin", "我热得睡不着！"],
				26: ["camel", "我冷得睡不着！"],
				18: ["penguin", "晚安，我的大暖炉。……妈，您打呼噜！"],
				22: effect("electric", "4177_plug"),
				23: effect("phone", "4177_rings"),
				27: ["penguin", "还热？你想吃烤企鹅？"],
				28: ["camel", "凉的？我牙都在打架！"],
				29: ["penguin", "水是温的！先冻一冻！"],
				30: ["penguin", "冰箱是空的！先放点什么进去？"],
				31: ["penguin", "开窗？外头是沙漠，更热！"],
				25: effect("door", "4177_fridge"),
			},
		}),
	};
});
