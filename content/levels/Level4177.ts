import { Level4177 } from "../../game/subLevelCode4/Level4177";
import {
	adore,
	breathe,
	cheer,
	drink,
	eat,
	otherMouth,
	portrait,
	shake,
	shiver,
	shock,
	sleep,
	sweat,
	talk,
} from "../kit/figures";
import { icon } from "../kit/icons";
import { laidOut } from "../kit/laidOut";
import { room } from "../kit/places";
import { at, box, disc, dots, faint, hang, line, picture, shape, times } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { board, electricFan, fanHeater, fridge, windowFrame } from "../kit/things";
import { glassOfWater } from "../kit/things/glassOfWater";
import { iceLolly } from "../kit/things/iceLolly";
import { level } from "../level";
import { barScene } from "../scene/barScene";
import { motto } from "../scene/motto";
import { moving, person } from "../scene/people";
import { higher } from "../scene/tall";
import { area, group, thing } from "../scene/thing";

export default level(Level4177, () => {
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
	/** He sends her a kiss, and it doesn't let go of him. */
	const band = picture(
		"stretched lips",
		100,
		40,
		() => box(0, 2, 100, 36, "#e0466f", 10) + box(0, 8, 100, 8, "#ff8fae") + line("M0 21H100", "#8c1f42", 5),
	);
	const lips = otherMouth(
		picture("pursed lips", 70, 60, () => at(35, 30, hang(icon("kiss-mark", 56), 0, 0), 1, 38)),
	);
	const bottle = picture(
		"hot-water bottle",
		90,
		110,
		() =>
			box(32, 0, 26, 26, "#b5322c", 6) +
			box(6, 20, 78, 88, "#f0464d", 22) +
			line("M24 42V88M38 42V88M52 42V88M66 42V88", "#ff8a80", 6),
	);
	const mat = picture(
		"bamboo mat",
		92,
		80,
		() =>
			box(2, 4, 88, 72, "#8fb35a", 8) +
			times(6, (i) => box(10 + i * 12, 10, 9, 60, "#dfe6a4", 2)) +
			line("M6 24H86M6 56H86", "#7f9a4a", 4),
	);
	const unrolled = picture(
		"bamboo mat on the bed",
		320,
		150,
		() =>
			box(0, 0, 320, 150, "#8fb35a", 12) +
			times(19, (i) => box(11 + i * 16, 9, 11, 132, "#dfe6a4", 3)) +
			line("M6 40H314M6 110H314", "#7f9a4a", 6),
	);
	const heated = picture(
		"heated blanket",
		92,
		80,
		() => box(2, 6, 88, 68, "#f0464d", 12) + line("M16 24H76V42H16V60H76", "#ffcf4a", 7),
	);
	/** The quilt hangs down over what lies under the bed: its red end can be seen. */
	const hem = picture(
		"hem of the quilt",
		346,
		84,
		() =>
			box(190, 34, 40, 48, "#f0464d", 12) +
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
	/** How it all began. */
	const wedding = picture(
		"wedding picture",
		200,
		170,
		() =>
			box(0, 0, 200, 170, "#c9853f", 10) +
			box(14, 14, 172, 142, "#ffe9ef", 4) +
			hang(portrait("woman", 84), 62, 100) +
			hang(portrait("man", 84), 138, 100) +
			hang(icon("red-heart", 32), 100, 42),
	);

	return {
		row: {
			configId: 4177,
			levelName: "情侣入睡",
			title: "他热得睡不着，她冷得睡不着！\n一张床，两个季节",
			time: 180,
			tipType: "E",
		},
		...barScene(Level4177, {
			// Both fill their bed, and later a third one lies between them.
			isFixed: true,
			place: room({ time: "night", freeCorners: true }),
			things: (acts) => [
				motto("冷暖自知", "old"),
				higher(thing("window", windowFrame({ time: "night", width: 200, height: 230 })).at(-104, 370), 110),
				higher(thing("", wedding).at(112, 400), 110),
				moving("bxg", fridge({ width: 130, height: 280 }), { shakes: shake() }).at(300, -30),
				// Only a tall phone shows it.
				area("lamp", -225, 565, 130, 130),
				thing("", board({ width: 150 })).at(-290, 150),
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
				person(
					"woman",
					"woman",
					{ clothes: "tshirt", top: "pink", bottom: "pink" },
					{
						...acts("woman"),
						idle: shiver({ face: "freezing" }),
						// As long as anything of her is cold she isn't content.
						idle2: shiver({ face: "fearful" }),
						sleeps: sleep(),
						wakes: sweat({ face: "desperate" }),
					},
					{ coat: { clothes: "jacket", top: "red" } },
				)
					.at(-186, -352)
					.scaled(1.2),
				person(
					"man",
					"man",
					{ clothes: "jacket", top: "navy", bottom: "navy" },
					{
						...acts("man"),
						idle: sweat({ face: "tired" }),
						idle2: breathe({ face: "content" }),
						sleeps: sleep(),
						wakes: shiver({ face: "tired" }),
					},
					{ shirt: { clothes: "tshirt", top: "#8ad02f" }, kiss: { hat: lips } },
				)
					.at(186, -352)
					.scaled(1.2),
				person("po_po", "old-woman", { clothes: "tunic", top: "purple" }, { idle: talk(), sleeps: sleep() })
					.at(0, -345)
					.scaled(0.96)
					.hidden(),
				// Its front hides whose feet are under the quilt.
				thing("", frame).at(0, -372),
				thing("sheet", hem).at(-184, -346),
				thing("", half("warm half", "#ffc36b", "#ff9a3d"))
					.at(-176, -212)
					.scaled(1.1, 1.08),
				thing("", half("cold half", "#8fd0f5", "#ffffff"))
					.at(176, -212)
					.scaled(1.1, 1.08),
				group(
					"cold",
					thing("mat", unrolled).at(172, -222).hidden(),
					thing("ice", icon("ice", 96)).at(300, -150).hidden(),
					moving("fan", electricFan(), { idle: shake() }).at(300, 246).scaled(0.84).hidden(),
				),
				group(
					"hot",
					thing("blanket", coil("heated blanket on the bed", "#d8434c", "#f08a6a"))
						.at(-168, -222)
						.hidden(),
					thing("warm", coil("glowing blanket", "#f0464d", "#ffd95e"))
						.at(-168, -222)
						.hidden(),
					thing("bottle", bottle).at(-300, -150).hidden(),
					thing("socks", icon("socks", 96)).at(-214, -150).hidden(),
					thing("heater", fanHeater()).at(-290, 220).hidden(),
				),
				area("middle", 0, -100, 90, 160),
				thing("stretched", band).anchor(0, 0.5).at(184, 0).above(2).hidden(),
				thing("plug", icon("electric-plug", 90)).at(-325, -300).hidden(),
			],
			items: {
				ice: {
					look: "ice",
					plays: adore({ thing: null }),
					hint: "冰块给右边的他，降降温",
					says: "啊——凉了，心就静了。",
				},
				shirt: {
					look: "t-shirt",
					plays: shock(),
					hint: "短袖给右边的他，脱掉棉袄",
					says: "原来我一直穿着棉袄睡！……我妈让穿的。",
				},
				mat: {
					look: mat,
					plays: cheer({ thing: null }),
					hint: "凉席给右边的他，铺上",
					says: "凉席！翻个身，印一背竹子。",
				},
				fan: {
					look: electricFan(),
					plays: cheer({ thing: null }),
					hint: "电风扇给右边的他",
					says: "啊～～～（对着风扇说话）～～～",
				},
				melon: { look: "watermelon", plays: eat, hint: "西瓜给右边的他", says: "中间那一口，归我！" },
				popsicle: {
					look: iceLolly("#7fd0f7", 110),
					at: [300, 120],
					plays: eat,
					hint: "水拖进右边的冰箱，再把冰棍给他",
					says: "冰棍！自己冻的就是香！",
				},
				kiss: {
					look: icon("kiss-mark", 90),
					held: icon("kiss-mark", 90),
					plays: shock(),
					hint: "把他的嘴唇拖到左边的她脸上，亲一口",
					says: [
						["woman", "唔！……你的嘴，好烫！"],
						["man", "亲一口，降三度！"],
					],
				},
				coat: {
					look: laidOut({ clothes: "jacket", top: "red" }),
					plays: adore({ thing: null }),
					hint: "棉袄给左边的她",
					says: "裹成粽子，就差一根绳。",
				},
				bottle: {
					look: bottle,
					at: [-168, -346],
					plays: adore({ thing: null }),
					hint: "把左边床单往下划，再把热水袋给她",
					says: "热水袋！抱着它……比抱你强。",
				},
				socks: {
					look: "socks",
					plays: cheer({ thing: null }),
					hint: "袜子给左边的她",
					says: "十个脚趾，先睡着了。",
				},
				plug: {
					by: "up",
					plays: adore({ thing: null }),
					hint: "电热毯给左边的她，再把插头往上划",
					says: [["woman", "通电了！我是一张烙饼！"]],
				},
				tea: {
					look: "teacup-without-handle",
					plays: drink,
					hint: "热茶给左边的她",
					says: "热茶！从嗓子暖到脚后跟！",
				},
				heater: {
					look: fanHeater(),
					plays: adore({ thing: null }),
					hint: "小太阳给左边的她",
					says: "半夜出太阳了！",
				},
				phone: {
					look: "telephone-receiver",
					onto: ["middle", "woman", "man"],
					hint: "电话拖到两人中间，会有人来",
					says: [
						["po_po", "睡不着？妈来陪你们睡！"],
						["woman", "……妈，您睡中间啊？"],
					],
				},
				bear: {
					look: "teddy-bear",
					plays: adore,
					lands: { at: [-290, -96], size: 90 },
					hint: "等她全暖和了，再把小熊给她",
					says: "晚安，小熊。全家就你不打呼噜。",
				},
				water: { look: glassOfWater, onto: "bxg" },
				sheet: { by: "down" },
				blanket: { look: heated },
				lamp: { by: "tap" },
			},
			voices: { man: "man", woman: "woman", po_po: "oldWoman" },
			lines: {
				1: ["man", "我热得睡不着！"],
				26: ["woman", "我冷得睡不着！"],
				18: ["man", "老婆……我冷了。"],
				21: ["woman", "老公……我热了。"],
				22: effect("electric", "4177_plug"),
				23: effect("phone", "4177_rings"),
				24: ["woman", "肩膀还凉飕飕的，小熊哄不睡！"],
				33: ["woman", "怀里还冰着，小熊会感冒的！"],
				34: ["woman", "脚还冻着呢，小熊又不捂脚！"],
				35: ["woman", "褥子还是冰的，小熊都不肯躺！"],
				36: ["woman", "肚子里还是凉的，先别哄我睡！"],
				37: ["woman", "我这边像没出太阳，先别哄我睡！"],
				38: ["woman", "我俩中间还漏风！小熊太小，堵不住！"],
				43: ["man", "西瓜刚从冰箱拿的！快给我！"],
				44: ["man", "冰块再冻，也还是冰块！"],
				45: ["woman", "失眠的又不是冰箱！"],
				40: ["man", "嘴都热肿了，噘出去半米！"],
				41: ["woman", "别关灯！关了我也睡不着！"],
				42: ["man", "嘴唇好烫……想贴个凉凉的脸！"],
				27: ["man", "还加热？我都快熟了！"],
				28: ["woman", "凉的？我牙都在打架！"],
				29: ["man", "这水是温的！贴着冰块也凉不透！"],
				30: ["woman", "冰箱是空的，连灯都冷得发抖！"],
				31: ["woman", "开窗？外头有蚊子！"],
				32: ["man", "小熊毛茸茸的，看着都热！"],
				25: effect("door", "4177_fridge"),
			},
		}),
	};
});
