import type { Picture } from "../../engine";
import { Level4103, TOOLS_4103 } from "../../game/subLevelCode4/Level4103";
import { adore, give, portrait, posing, rage, shock } from "../kit/figures";
import { icon } from "../kit/icons";
import { cafe, dressingRoom } from "../kit/places";
import { box, cutTo, disc, hang, line, oval, picture, shape, times } from "../kit/shapes";
import { voice } from "../kit/sounds";
import {
	cotton,
	handBack,
	handHair,
	handMud,
	handNails,
	nailClippers,
	nailFile,
	nailPolish,
	pliers,
	tape,
	tie,
	tissues,
	towel,
	tweezers,
	woundPowder,
} from "../kit/things";
import { level } from "../level";
import { barScene } from "../scene/barScene";
import { motto } from "../scene/motto";
import { person } from "../scene/people";
import { group, Thing, thing } from "../scene/thing";
import { toolItems, worker } from "../scene/worker";

export default level(Level4103, () => {
	/** The fur where the arm ends: it goes on below the tray, also on long screens. */
	const sleeve = picture("sleeve", 330, 620, () => {
		const tufts = (color: string, y: number, r: number) => times(7, (i) => disc(33 + i * 44, y, r, color));
		return (
			tufts("#dfe9f5", 40, 33) +
			box(0, 40, 330, 580, "#dfe9f5") +
			tufts("#ffffff", 46, 28) +
			box(12, 46, 306, 574, "#ffffff")
		);
	});

	/** The hand lies on the table, and all that belongs to it has its size and its place. */
	const HAND = { y: -72, scale: 0.8 };
	const onHand = (name: string, look: Picture) => thing(name, look).at(0, HAND.y).scaled(HAND.scale);
	/** A place on the hand, by how far it is from the middle of the hand's own picture. */
	const spot = (x: number, y: number) => [x * HAND.scale, HAND.y + y * HAND.scale] as const;
	const SORE = spot(132, 116);
	const onFinger = (name: string, look: Picture) =>
		thing(name, look)
			.at(...SORE)
			.scaled(0.9)
			.hidden();

	/** The table between the two, seen from the side of whose hand it is. */
	const table = picture(
		"manicure table",
		1100,
		1100,
		() =>
			shape("M120 12Q124 0 140 0H960Q976 0 980 12L1100 1100H0z", "#e9b98c") +
			line("M124 16H976", "#fbe0bf", 14) +
			line(
				"M104 190Q300 176 380 196M720 120Q860 104 984 124M60 620Q130 600 180 616M930 520Q1000 506 1040 520",
				"#d8a273",
				7,
			),
	);

	/** A splinter of the shell, and the finger red round it. */
	const splinter = picture(
		{ name: "splinter", flat: true },
		90,
		90,
		() =>
			disc(45, 50, 30, "#f7a9b4") + line("M46 56L70 10", "#8c1c2b", 12) + line("M46 56L67 16", "#e0464d", 6),
	);
	const bump = picture(
		"bump",
		90,
		90,
		() => disc(45, 45, 42, "#f9a8a8") + disc(45, 45, 32, "#f0646a") + disc(35, 34, 8, "#ffc9c9"),
	);
	const scratch = picture({ name: "scratch", flat: true }, 90, 90, () =>
		line("M14 62Q44 50 72 20M30 78Q54 66 80 42", "#e0464d", 8),
	);
	const powder = picture("powder", 110, 90, () =>
		times(16, (i) => disc(16 + ((i * 37) % 80), 14 + ((i * 23) % 62), 8 + (i % 3) * 4, "#ffffff")),
	);

	/** Its threads can be seen. */
	const mesh = (x: number, y: number, width: number, height: number) =>
		times(Math.floor(width / 11), (i) =>
			line(`M${x + 7 + i * 11} ${y + 3}V${y + height - 3}`, "#b9cbdc", 2.5),
		) +
		times(Math.floor(height / 11), (i) =>
			line(`M${x + 3} ${y + 7 + i * 11}H${x + width - 3}`, "#b9cbdc", 2.5),
		);
	const gauze = picture(
		"roll of gauze",
		130,
		130,
		() =>
			box(44, 74, 84, 44, "#dbe6f0", 5) +
			mesh(44, 74, 84, 44) +
			box(8, 34, 78, 84, "#ffffff", 10) +
			mesh(8, 34, 78, 84) +
			oval(47, 34, 39, 20, "#f4f8fc") +
			oval(47, 34, 27, 13, "#dbe6f0") +
			oval(47, 34, 15, 7, "#f4f8fc") +
			box(40, 64, 14, 40, "#f0464d", 3) +
			box(27, 77, 40, 14, "#f0464d", 3),
	);
	/** Wound round the finger, and tied in a bow. */
	const wrapped = picture(
		"finger in gauze",
		120,
		110,
		() =>
			box(18, 12, 84, 86, "#ffffff", 16) +
			mesh(22, 12, 76, 86) +
			line("M20 42L100 28M20 72L100 58", "#b9cbdc", 5) +
			shape("M60 54L30 36Q24 54 30 72zM60 54L90 36Q96 54 90 72z", "#ffffff") +
			line("M60 54L30 36Q24 54 30 72zM60 54L90 36Q96 54 90 72z", "#a9bccd", 4) +
			disc(60, 54, 9, "#dbe6f0"),
	);

	/** Wet polish, wherever the next tool has been. */
	const smears = picture("smears", 560, 620, () =>
		line(
			"M70 330Q120 250 150 330T240 300M230 130Q280 60 300 150T390 110M400 200Q470 180 460 260T390 330M190 470Q250 400 290 480T400 430",
			"#ff4f93",
			34,
		),
	);
	const YETI = { skin: "blue", hair: "white", top: "white", bottom: "white", shoes: "none" } as const;

	/** He sits on our side of the table: the mirror shows how shy he is. */
	const reflection = picture(
		"yeti in the mirror",
		330,
		400,
		() =>
			box(0, 0, 330, 400, "#e0a03c", 44) +
			box(6, 4, 318, 388, "#ffd877", 40) +
			cutTo(
				22,
				22,
				286,
				378,
				box(0, 0, 286, 378, "#ffeccb") +
					oval(143, 372, 172, 120, "#ffffff") +
					hang(portrait("man-beard", 290, { skin: "blue", hair: "white", face: "shy" }), 143, 176),
			) +
			line("M44 96L92 44M44 134L122 50", "#ffffff", 8),
	);

	/** Tucked into the frame: for her he goes through all this. */
	const hisDate = picture(
		{ name: "photograph of his date", tells: true },
		124,
		146,
		() =>
			box(0, 0, 124, 146, "#d9c4a8", 5) +
			box(2, 0, 120, 142, "#ffffff", 5) +
			box(11, 11, 102, 98, "#ffc9d8") +
			hang(portrait("woman-white-hair", 92, { skin: "blue", hair: "white", face: "happy" }), 62, 64) +
			hang(icon("red-heart", 34), 100, 118),
	);

	const pictures = {
		棉花: cotton(),
		剃刀: icon("razor"),
		胶带: tape(),
		鹰嘴钳: pliers(),
		镊子: tweezers(),
		纸巾: tissues(),
		冰块: icon("ice"),
		芸楠白药: woundPowder(),
		纱布: gauze,
		指甲剪: nailClippers(),
		锉刀: nailFile(),
		指甲油: nailPolish(),
	};

	const tool = toolItems(pictures);

	return {
		row: {
			configId: 4103,
			levelName: "雪怪美甲",
			title: "雪怪要相亲，手太糙了！\n收拾干净，最后涂指甲油",
			time: 150,
			tipType: "E",
			lists: ["变身改造"],
			isAi: 1,
		},
		card: { at: [0, 300], width: 740 },
		...barScene(Level4103, {
			place: dressingRoom({ without: ["mirror"], wall: "#a9d9cf" }),
			things: [
				motto("纤纤玉手", "neon"),
				thing("mirror", reflection).at(184, 342).inSight(),
				thing("his date", hisDate).at(42, 478).turned(-9),
				person(
					"manicurist",
					"woman-red-hair",
					{ clothes: "apron", top: "mint", holds: nailFile() },
					{
						idle: posing(
							{ handL: [74, 190], handR: [104, 92], lean: -4, head: -9 },
							{ face: "alarmed", watches: "down" },
						),
						scolds: rage,
					},
				)
					.at(-150, 4)
					.scaled(1.24),
				thing("table", table).at(0, 205 - 550),
				thing("towel", towel()).at(0, -205).scaled(0.88),
				onHand("paw", handBack()),
				onHand("stubble", handHair(false)).hidden(),
				onHand("fur", handHair(true)),
				// What belongs to one place on the hand is taken there first.
				new Thing("jiao").at(0, -90).size(520, 560),
				new Thing("fingers").at(0, 82).size(320, 230),
				new Thing("palm").at(-7, -165).size(290, 260),
				new Thing("thumb").at(-195, -110).size(130, 150),
				onHand("mud", handMud()),
				thing("sleeve", sleeve)
					.at(0, -289 - 248)
					.scaled(HAND.scale),
				onHand("claws", handNails("claws")),
				onHand("rough", handNails("rough")).hidden(),
				onHand("smooth", handNails("smooth")).hidden(),
				onHand("painted", handNails("painted")).hidden(),
				thing("crab", icon("crab", 150))
					.turned(70)
					.at(SORE[0] + 34, SORE[1] - 4),
				onFinger("thorn", splinter),
				onFinger("drops", icon("sweat-droplets", 80)),
				onFinger("bump", bump),
				onFinger("scratch", scratch),
				onFinger("powder", powder),
				onFinger("bandage", wrapped),
				worker("shou_zhijia", TOOLS_4103, pictures).at(...spot(0, 270)),
				worker("shou_shouzhang", TOOLS_4103, pictures).at(...spot(0, -130)),
				worker("shou_shouzhi", TOOLS_4103, pictures).at(...SORE),
				thing("close", smears)
					.at(...spot(0, 20))
					.scaled(HAND.scale)
					.above(15)
					.hidden(),
				group(
					"yes",
					thing("", cafe()),
					person(
						"xue_guai",
						"man-beard",
						{ ...YETI, clothes: "tunic", build: "fat", wears: tie() },
						{ idle: give({ side: "right" }), startled: shock() },
					)
						.at(-150, -290)
						.scaled(1.15),
					person(
						"dui_fang",
						"woman-white-hair",
						{
							...YETI,
							clothes: "gown",
							top: "rosy",
							bottom: "rosy",
							trim: "pink",
							holds: icon("crab", 130),
							holdsIn: "left",
						},
						{ idle: adore() },
					)
						.at(165, -290)
						.scaled(1.05),
				)
					.above(16)
					.hidden(),
			],
			onto: "jiao",
			items: {
				棉花: tool("棉花", "mud", undefined, "手背上的泥，用棉花擦"),
				剃刀: tool("剃刀", "fur", "stubble", "用剃刀刮掉手背上的长毛"),
				胶带: tool("胶带", "stubble", undefined, "先用剃刀刮掉长毛，再用胶带粘毛茬"),
				鹰嘴钳: tool("鹰嘴钳", "crab", "thorn", "用鹰嘴钳夹走螃蟹"),
				镊子: tool("镊子", "thorn", "drops", "用镊子拔出手指上的细刺"),
				纸巾: tool("纸巾", "drops", "bump", "手指上的水珠，用纸巾吸一吸"),
				crab: { by: "tap" },
				towel: { by: "tap" },
				paw: { by: "tap", onto: ["fingers", "palm", "thumb"] },
				冰块: tool("冰块", "bump", "scratch", "手指上鼓起的包，用冰块敷一敷"),
				芸楠白药: tool("芸楠白药", "scratch", "powder", "手指划破的地方，撒芸楠白药"),
				纱布: tool("纱布", "powder", "bandage", "撒好粉的手指，用纱布包起来"),
				// The longest claw reaches before the manicurist.
				指甲剪: { ...tool("指甲剪", "claws", "rough", "用指甲剪剪短指甲"), onto: ["jiao", "claws"] },
				锉刀: tool("锉刀", "rough", "smooth", "剪完还扎手，用锉刀磨平"),
				// What can lose does so on the hand, and not on the towel beside it.
				指甲油: {
					...tool("指甲油", "smooth", "painted", "其他11样都用完，最后用指甲油涂指甲"),
					onto: ["fingers", "palm", "thumb"],
				},
			},
			voices: { xue_guai: "monster", dui_fang: "woman", manicurist: "woman" },
			lines: {
				1: ["dui_fang", "哇，你的手好滑！"],
				2: ["dui_fang", "……可你的螃蟹呢？"],
				3: ["manicurist", "油没干，还得擦洗……全花了！"],
				10: ["manicurist", "指甲还扎手，刷子会秃的！"],
				11: ["manicurist", "毛这么长，胶带一撕，他能喊到雪崩！"],
				12: ["manicurist", "螃蟹还夹着呢，碰一下夹更紧！"],
				13: ["manicurist", "等等！先看看他那根手指。"],
				14: ["manicurist", "这指甲能挖冰洞，得锉到明年！"],
				15: ["manicurist", "别用手拔！它连你一块儿夹！"],
				16: ["manicurist", "纸巾太薄，泥太厚，一擦就破！"],
				17: ["manicurist", "等等！指头里还扎着根刺呢！"],
				18: ["manicurist", "棉花沾水变汤圆！我只拿它擦泥。"],
				19: ["manicurist", "毛巾垫着手呢！擦泥，得用软乎乎的。"],
				20: ["manicurist", "别挠，他怕痒！得用工具！"],
				1001: voice("4103_powder", "嘶——好香，能吃吗？", "monster"),
				1002: voice("4103_clip", "我的开罐器！", "monster"),
				1003: voice("4103_file", "哈哈哈，痒！", "monster"),
			},
		}),
	};
});
