import type { Picture } from "../../engine";
import { Level4212 } from "../../game/subLevelCode4/Level4212";
import { breathe, drink, fly, phone, posing, shake, shock, sweat, work } from "../kit/figures";
import { across, fading, lit } from "../kit/gradients";
import { icon } from "../kit/icons";
import { at, box, disc, faint, hang, line, mirrored, oval, picture, shape, times } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { toned } from "../kit/toned";
import { level } from "../level";
import { inHand } from "../scene/acts";
import { banner } from "../scene/banner";
import { itemScene } from "../scene/itemScene";
import { animal, moving, person } from "../scene/people";
import { country, roadside } from "../scene/roadside";
import { area, group, thing } from "../scene/thing";
import { draggable, tells } from "../scene/toolkit";
import { words } from "../scene/words";

export default level(Level4212, () => {
	const wheel = (x: number, y: number, radius: number) =>
		disc(x, y, radius, "#2f2b38") +
		disc(x, y, radius * 0.82, "#45404f") +
		lit("#dfe4ea", (fill) => disc(x, y, radius * 0.56, fill)) +
		disc(x, y, radius * 0.4, "#9aa3b2") +
		times(6, (i) =>
			disc(x + radius * 0.26 * Math.cos(i * 1.047), y + radius * 0.26 * Math.sin(i * 1.047), 4, "#eef1f5"),
		) +
		disc(x, y, radius * 0.12, "#eef1f5") +
		// It turns so fast that one sees rings.
		faint(
			0.5,
			line(
				`M${x - radius * 0.62} ${y - radius * 0.3}a${radius * 0.7} ${radius * 0.7} 0 0 1 ${radius * 0.8} ${-radius * 0.36}M${x + radius * 0.62} ${y + radius * 0.3}a${radius * 0.7} ${radius * 0.7} 0 0 1 ${-radius * 0.8} ${radius * 0.36}`,
				"#ffffff",
				5,
			),
		);
	/** She would rather fly, though she can't. */
	const flapping = () =>
		hang(icon("rooster", 138), 0, 0) +
		shape(
			"M10 22Q2 -22 34 -62Q44 -58 43 -46Q58 -48 58 -34Q70 -30 63 -16Q48 16 28 28Q16 32 10 22z",
			"#7a4a3a",
		) +
		shape(
			"M14 20Q10 -14 34 -48Q40 -42 38 -32Q50 -32 49 -22Q55 -16 48 -6Q38 16 26 24Q18 26 14 20z",
			"#a8705a",
		);
	const truck = picture(
		"truck",
		700,
		560,
		() =>
			// Nothing of the load has touched the floor for a while.
			faint(0.8, line("M560 250Q580 160 676 128", "#ffffff", 7)) +
			at(524, 200, hang(icon("package", 140), 0, 0), 1, -12) +
			at(632, 178, hang(icon("potted-plant", 116), 0, 0), 1, 34) +
			at(556, 88, flapping(), 1, 16) +
			at(588, 214, hang(icon("watermelon", 84), 0, 0), 1, -20) +
			across(
				[
					[0, "#fffaf0"],
					[0.6, "#f6e6c8"],
					[1, "#d9c29c"],
				],
				(fill) => box(462, 262, 232, 208, fill, 10),
			) +
			line("M466 318H690M466 372H690M466 424H690", "#dcc59a", 6) +
			lit("#f0464d", (fill) => box(462, 250, 232, 22, fill, 8)) +
			[474, 574, 670].map((x) => box(x, 252, 14, 214, "#c9566a", 4)).join("") +
			lit("#5087ff", (fill) =>
				shape("M10 470V352Q12 304 60 296L84 290L112 62Q120 16 168 16H470V470z", fill),
			) +
			fading(
				[
					[0, "#c4e9fa"],
					[1, "#8fc3e6"],
				],
				(fill) => shape("M102 296L130 76Q134 54 156 54H448V296z", fill),
			) +
			// What they lean on.
			box(140, 128, 112, 180, "#4d5f8c", 30) +
			box(318, 128, 118, 180, "#4d5f8c", 30) +
			faint(0.4, shape("M112 240L140 66H176L122 290H104z", "#ffffff")) +
			box(6, 452, 688, 50, "#3f4656", 12) +
			box(0, 456, 470, 12, "#8b94a3", 6) +
			[112, 500, 624].map((x) => wheel(x, 496, 62)).join(""),
	);
	/** What hides the legs of those who sit in the truck. */
	const cabSide = picture(
		"cab door",
		452,
		168,
		() =>
			fading(
				[
					[0, "#6797ff"],
					[0.5, "#5087ff"],
					[1, "#3c68d2"],
				],
				(fill) => shape("M0 168V60Q2 14 50 6L78 0H452V168z", fill),
			) +
			// The bonnet, round as a nose, with a lamp and slits for the air.
			line("M6 56Q10 20 52 11L80 5H448", "#a3bfff", 7) +
			line("M134 8V164M274 8V164M146 96H262M286 96H440", "#3d63c9", 5) +
			line("M8 122H36M8 136H36M8 150H36", "#2f4fa8", 6) +
			oval(20, 84, 18, 24, "#dfe8ff") +
			lit("#ffe28a", (fill) => oval(19, 84, 13, 19, fill)) +
			oval(15, 76, 5, 7, "#fffbe0") +
			box(206, 24, 50, 14, "#2f4fa8", 7) +
			box(206, 22, 50, 10, "#dfe8ff", 5) +
			box(290, 24, 50, 14, "#2f4fa8", 7) +
			box(290, 22, 50, 10, "#dfe8ff", 5),
	);
	const chute = picture(
		"parachute",
		150,
		150,
		() =>
			shape("M6 70Q75 -50 144 70Q110 52 75 70Q40 52 6 70z", "#ff7aa5") +
			line("M8 70L75 146L142 70M75 70V146", "#8a5a35", 4),
	);
	const mast = picture(
		"coat on a mast",
		180,
		220,
		() => line("M90 10V220M24 46H156", "#8a5a35", 12) + hang(icon("coat", 170), 90, 110),
	);
	const bonnet = picture(
		"engine door",
		70,
		60,
		() => box(0, 0, 70, 60, "#3d63c9", 8) + box(26, 24, 20, 10, "#ffffff", 4),
	);
	/** What the wheel sits on. */
	const column = picture("steering column", 40, 70, () => line("M20 8V62", "#2b2733", 15));
	/** Of the windscreen, which is seen from its side: as much of it as stands above the door. */
	const wiper = picture(
		"wiper",
		90,
		126,
		() => line("M45 124L68 10", "#2b2733", 15) + line("M54 124L76 16", "#5d6675", 5),
	); /** He clings to it. */
	const helm = picture(
		"steering wheel",
		150,
		130,
		() =>
			line("M75 68L75 118M75 66L16 58M75 66L134 58", "#3a3340", 11) +
			line("M75 9Q141 11 141 65T75 121Q9 119 9 65T75 9z", "#2b2733", 13) +
			line("M30 24Q48 11 76 10", "#6d667a", 5) +
			oval(75, 67, 19, 15, "#5d6675"),
	);
	/** For sleeping: with it he doesn't see the road. */
	const mask = picture(
		"sleeping mask",
		128,
		64,
		() =>
			line("M2 22Q64 8 126 22", "#5d3f96", 9) +
			lit("#9a6be0", (fill) =>
				shape("M10 12Q64 -4 118 12Q128 60 88 60Q70 60 64 42Q58 60 40 60Q0 60 10 12z", fill),
			) +
			line("M24 30q14 14 28 0M76 30q14 14 28 0", "#ffffff", 5) +
			line("M30 38l-4 8M38 40v8M46 38l4 8M82 38l-4 8M90 40v8M98 38l4 8", "#ffffff", 4),
	);
	/** The open hatch in the roof, with its blind and a ring to pull. */
	const hatch = picture(
		"blind of the hatch",
		210,
		74,
		() =>
			lit("#3f6fd8", (fill) => shape("M6 30L26 4H196L204 30z", fill)) +
			box(0, 26, 210, 14, "#2f4fa8", 7) +
			fading(
				[
					[0, "#f2c46a"],
					[1, "#ffe3a3"],
				],
				(fill) => box(14, 38, 182, 18, fill, 4),
			) +
			line("M105 54V60", "#8a5a35", 4) +
			disc(105, 65, 9, "#f0464d") +
			disc(105, 65, 4, "#ffe3a3"),
	);
	/** So that the whole road can read it: it is on the side of the truck. */
	const dash = picture(
		"speed on the side",
		226,
		84,
		() => box(0, 0, 226, 84, "#3f4656", 14) + box(6, 6, 214, 72, "#2b303c", 10),
	);
	const chained = picture(
		"anchor on its chain",
		120,
		190,
		() =>
			times(5, (i) => disc(60, 12 + i * 18, 10, i % 2 ? "#5d6675" : "#8b94a3")) +
			box(38, 0, 44, 16, "#3f4656", 5) +
			hang(icon("anchor", 110), 60, 135),
	);
	/** How fast it goes is seen on the air round it, and on the dust behind it. */
	const wind = picture(
		"wind and dust",
		760,
		900,
		() =>
			faint(
				0.85,
				line("M330 96H620M420 150H740M250 204H420M560 222H748", "#ffffff", 9) +
					line("M60 330Q200 262 330 262", "#ffffff", 9) +
					// The road flies past below.
					line("M150 800H330M420 780H560M30 836H260M360 842H470M560 815H750M180 872H400", "#ffffff", 7),
			) +
			faint(
				0.9,
				[
					[470, 872, 30],
					[514, 850, 38],
					[640, 846, 52],
					[700, 800, 66],
					[740, 850, 58],
				]
					.map(([x, y, size]) => disc(x, y, size, "#efe3cf"))
					.join(""),
			),
	);
	/** Full to the brim, between the wheels. */
	const fuelTank = picture(
		"fuel tank",
		176,
		74,
		() =>
			lit("#c9d3de", (fill) => box(0, 10, 176, 60, fill, 28)) +
			line("M44 12V68M132 12V68", "#6b7890", 8) +
			box(14, 0, 26, 16, "#f0464d", 5) +
			hang(icon("fuel-pump", 44), 88, 40),
	);
	/** All that there is of the truck when it has shot off. */
	const remains = picture(
		"dust and a wheel",
		560,
		260,
		() =>
			faint(
				0.85,
				[
					[60, 196, 40],
					[120, 158, 54],
					[190, 186, 62],
					[262, 206, 46],
					[322, 218, 30],
				]
					.map(([x, y, size]) => disc(x, y, size, "#e9dfd0"))
					.join(""),
			) + wheel(440, 176, 74),
	);
	const stick = picture(
		"hand brake",
		40,
		90,
		() => line("M20 84V24", "#5d6675", 14) + disc(20, 20, 18, "#f0464d"),
	);
	const bluebird = (size: number) => toned(icon("blackbird", size), "#3f8fe0", 0.62);
	const redbird = (size: number) => toned(icon("parrot", size), "#f0464d", 0.7);
	const couple = picture(
		"two birds",
		130,
		110,
		() => hang(bluebird(84), 42, 60) + hang(redbird(84), 92, 56) + hang(icon("red-heart", 34), 66, 16),
	);
	/** Spread out, from the shoulder up. */
	const wingOf = (color: `#${string}`) =>
		[34, 14, -8]
			.map((turn, i) =>
				at(
					0,
					0,
					lit(color, (fill) => shape("M-9 4Q-15 -34 4 -70Q19 -34 9 4z", fill)),
					1 - (2 - i) * 0.1,
					turn,
				),
			)
			.join("") + lit(color, (fill) => oval(0, -4, 15, 17, fill));
	/** What the examiner does while others drive. */
	const knitting = picture(
		"knitting",
		110,
		90,
		() =>
			box(22, 36, 66, 52, "#ff7aa5", 7) +
			line("M28 50l8 7l8 -7l8 7l8 -7l8 7l8 -7l6 6M28 64l8 7l8 -7l8 7l8 -7l8 7l8 -7l6 6", "#ffc2d6", 5) +
			line("M12 10L74 44M98 10L36 44", "#e8b84a", 7) +
			disc(11, 9, 8, "#f0464d") +
			disc(99, 9, 8, "#f0464d"),
	);
	/** A bird of the set with a wing spread out, and its tail in the wind: it flees from the truck, and has somebody in mind. */
	const inFlight = (what: Picture, wing: `#${string}`, tip: `#${string}`) =>
		picture(
			`flying ${what.name}`,
			130,
			120,
			() =>
				mirrored(
					130,
					[
						// The far wing, then the body, then the near one: each of three long feathers.
						at(62, 72, wingOf(tip), 0.86, -52),
						at(64, 74, hang(what, 0, 0), 1, -34),
						at(68, 78, wingOf(wing), 1, 8),
					].join(""),
				) + hang(icon("red-heart", 30), 20, 22),
		);
	const bird = (name: string, what: Picture, x: number, y: number, skins = {}) =>
		draggable(animal(name, what, { size: 126, shadow: false }, { idle: fly() }, skins).at(x, y), name, {
			drag: tells(Level4212, "holdCall"),
		});

	/** Whatever stops the truck can be given to it, or to those who sit in it. */
	const TRUCK = ["che", "cab", "nz", "girl"];

	return {
		row: {
			configId: 4212,
			levelName: "卡车危机",
			title: "考驾照，刹车坏了！\n用10个办法停车，再哄好考官",
			time: 150,
			tipType: "E",
			lists: ["绝处逢生"],
		},
		...itemScene(Level4212, {
			place: country(),
			things: (acts) => [
				banner("安全第一", 0, 690),
				roadside("rolls", 10),
				thing("wind", wind).at(90, 40),
				// It comes down a bump, nose first.
				group(
					"rig",
					thing("chute", chute).at(232, 225).scaled(1.3).hidden(),
					thing("sail", mast).at(50, 262).hidden(),
					thing("che", truck).at(10, -100),
					area("load", 265, 110, 190, 270),
					area("bed", 238, -186, 232, 208),
					area("bonnet", -285, -190, 100, 150),
					area("roof", -60, 205, 420, 130),
					person(
						"nz",
						"man-student",
						{ clothes: "shirt", top: "green", wears: helm },
						{
							...acts("nz"),
							idle: posing(
								{ handL: [34, 96], handR: [66, 102], lean: 4, head: 6 },
								{ face: "desperate", carries: true },
							),
							idle2: posing(
								{ handL: [34, 96], handR: [66, 102], lean: -3, head: -4 },
								{ face: "scared", carries: true },
							),
							faints: breathe({ face: "dazed" }),
						},
					)
						.at(-166, -252)
						.scaled(0.88),
					person(
						"girl",
						"woman-police-officer",
						{ clothes: "uniform", top: "navy", holds: icon("clipboard", 84), holdsIn: "right" },
						{
							...acts("girl"),
							sneezes: sweat(),
							idle: posing(
								{ handL: [112, 150], handR: [86, 120], lean: -5, head: -5 },
								{ watches: "left", face: "startled" },
							),
							speaks: posing(
								{ handL: [70, 96], handR: [70, 124], lean: 3, head: 4 },
								{ watches: "left", face: "content", talks: true },
							),
							shocked: shock(),
						},
						{ coat: { clothes: "jacket", top: "#dfae6a" } },
					)
						.at(36, -252)
						.scaled(0.88),
					thing("helm", column).at(-168, -120),
					thing("lever", stick).at(-66, -92).scaled(1.2),
					// In her lap.
					thing("knitting", knitting).at(74, -86),
					thing("cab", cabSide).at(-104, -198),
					thing("board", dash)
						.at(6, -222)
						.holding(words("当前车速：100", 46, [210, 72], 0xffffff, "lb_speed")),
					thing("blindfold", mask).at(-153, 40).scaled(1.2),
					thing("phone", icon("mobile-phone", 96)).at(-244, -196).hidden(),
					thing("glovebox", bonnet).at(-244, -196).scaled(1.3),
					thing("shade", hatch).at(-72, 170),
					// It has wiped since the brakes failed.
					moving("wiper", wiper, { idle: shake({ length: 0.9 }) }).at(-252, -65),
					thing("pair", couple).at(-305, 20).hidden(),
					moving("red pecks", redbird(100), { idle: shake() }).at(-305, -40).hidden(),
					moving("blue pecks", bluebird(100), { idle: shake() }).at(-305, -40).hidden(),
					thing("tank", fuelTank).at(-34, -316),
					thing("leak", icon("sweat-droplets", 80)).at(70, -360).hidden(),
					thing("dropped", chained).at(-114, -322).hidden(),
					thing("sticky", icon("honey-pot", 100)).at(-290, -370).hidden(),
				)
					.at(22, 38)
					.scaled(1.14)
					.turned(3.5),
				area("road", -20, -340, 740, 170),
				thing("left", remains).at(60, -270).hidden(),
				bird("blue", inFlight(bluebird(92), "#3f8fe0", "#2a64b8"), -296, 330),
				bird("red", inFlight(redbird(92), "#f2585e", "#c4282e"), 290, 330, { pair: { what: couple } }),
			],
			tray: { columns: 7, cell: 88 },
			speaker: "nz",
			items: {
				bucket: {
					look: "bucket",
					onto: [...TRUCK, "tank"],
					hint: "水桶给车底的油箱，接走汽油",
					says: "油箱放空！车没劲了……油钱谁付？",
				},
				phone: {
					by: "tap",
					plays: phone({ thing: icon("mobile-phone", 90) }),
					hint: "车头的小盖子往上划，再点里面的手机",
					says: [
						["nz", "喂？救命！……什么？您是外卖？"],
						["girl", "给我加双筷子。"],
					],
				},
				blindfold: { by: "right", hint: "蒙住他眼睛的紫眼罩，往右划开", says: "我睁眼了！……还不如闭着！" },
				coat: {
					look: "coat",
					onto: ["roof", "bonnet", "bed"],
					hint: "脱下考官的大衣，拖到车顶上兜风",
					says: "大衣兜住风了！我好冷！",
				},
				anchor: {
					look: "anchor",
					onto: [...TRUCK, "road"],
					hint: "船锚给卡车，一样能停",
					says: "抛锚了！这回是真抛锚！",
				},
				honey: {
					look: "honey-pot",
					onto: "road",
					hint: "蜂蜜倒在路面上，别倒在车上",
					says: "蜂蜜粘轮子！后面跟了一群熊。",
				},
				"honey>cab": { says: "油门粘住了！！松不开！！" },
				"honey>bed": {},
				shade: {
					by: "down",
					hint: "车顶布帘上的红圈，往下划",
				},
				"red>wiper": {
					hint: "把一只鸟拖到另一只身上，再一起拖到车上",
					says: [["nz", "两只鸟顶住了！爱情的力量！"]],
				},
				lever: { by: "down", hint: "两人中间的红头手刹，往下划" },
				yarn: {
					look: "yarn",
					plays: { ...work({ thing: inHand("yarn") }), usesUp: true },
					says: [["girl", "毛线？正好，我会织降落伞。……好了。"]],
				},
				parachute: {
					look: chute,
					onto: TRUCK,
					hint: "九样都用过，毛线给考官，织好的伞再给卡车",
					says: "纯手工降落伞！兜住风了！",
				},
				tea: {
					look: "hot-beverage",
					plays: drink,
					hint: "车停稳了，热茶给考官",
					says: [["girl", "停车，满分。"]],
				},
				load: { by: "tap" },
				tank: { by: "tap" },
				glovebox: { by: "up" },
				red: { onto: TRUCK, says: [["nz", "两只鸟顶住了！爱情的力量！"]] },
				"blue>red": {},
				"red>blue": {},
				"blue>wiper": { says: [["nz", "一只鸟顶不住！它啄我的雨刷！"]] },
			},
			voices: { nz: "boy", girl: "woman" },
			lines: {
				35: ["nz", "谁在响？……好像在车头里！"],
				38: ["girl", "风真大，我的大衣都鼓起来了。"],
				40: ["nz", "大衣挂高一点，才兜得住风！"],
				39: ["girl", "穿回去？我正热呢。"],
				36: ["nz", "太闷了！透透气也好！"],
				37: ["nz", "考官，车里就没别的能拉了吗？"],
				10: ["girl", "阿嚏！风阻不错，继续。"],
				12: ["girl", "手刹。我还以为你忘了它。"],
				27: ["nz", "我哪有胃口！先停车！"],
				28: ["nz", "一只小鸟顶不住！……另一只老看它干嘛？"],
				33: ["nz", "你们两只，别光看热闹！搭把……搭把翅膀！"],
				34: ["nz", "那是客户的货！一样也扔不得！"],
				41: ["nz", "油箱还是满的！它一点也不累！"],
				29: ["nz", "成双了！……谈恋爱的，劲儿真大！"],
				30: ["nz", "一根线，一扯就断！要是一大片就好了！"],
				31: ["nz", "我手在方向盘上！我也不会织！"],
				32: ["nz", "别往车上倒！油门粘住就完了！"],
				1: ["nz", "考官！刹车……刹车坏了！！"],
				2: ["girl", "嗯。请继续你的表演。"],
				13: ["girl", "车速降到10，我才数得清针数！"],
				17: ["nz", "停……停住了！咦，我的脚……踩的是油门？"],
				19: effect("hit", "4212_anchor"),
				20: effect("car", "4212_stuck"),
				21: effect("bubble", "4212_honey"),
				22: effect("brake", "4212_crash"),
				24: ["girl", "等车停稳，再喝。"],
				25: ["girl", "很好。现在，倒回起点。"],
			},
		}),
	};
});
