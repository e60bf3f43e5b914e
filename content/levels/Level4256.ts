import type { Picture } from "../../engine";
import { Level4256 } from "../../game/subLevelCode4/Level4256";
import { breathe, cheer, dangle, greet, posing, pull, rage, shock } from "../kit/figures";
import { onHead } from "../kit/headgear";
import { type IconName, icon } from "../kit/icons";
import { openSky, room } from "../kit/places";
import { box, disc, line, picture, shape, times } from "../kit/shapes";
import { cupboard, house, smallTable, stockings } from "../kit/things";
import { bareWire } from "../kit/things/bareWire";
import { braid } from "../kit/things/braids";
import { level } from "../level";
import { itemScene, slotAt } from "../scene/itemScene";
import { motto } from "../scene/motto";
import { person } from "../scene/people";
import { area, group, thing } from "../scene/thing";
import { words } from "../scene/words";

export default level(Level4256, () => {
	/** All of them are tied to it, from the window up under the ceiling. */
	const CORD = picture(
		"cord",
		720,
		560,
		() =>
			line("M40 540V190Q40 158 90 158H640Q700 158 700 100T640 40H60", "#d9a55c", 12) +
			line("M40 540V190Q40 158 90 158H640Q700 158 700 100T640 40H60", "#f3cf8a", 4) +
			// Nails hold it.
			disc(60, 40, 11, "#8a5a35") +
			disc(700, 100, 11, "#8a5a35") +
			disc(52, 172, 11, "#8a5a35"),
	);
	const opening = (sky: string) =>
		picture(
			`window without a pane ${sky}`,
			210,
			250,
			() =>
				box(0, 0, 210, 250, "#ffffff", 10) +
				box(14, 14, 182, 222, sky, 4) +
				box(-4, 232, 218, 18, "#e6ebf2", 6),
		);
	const HOSE = picture(
		"garden hose",
		130,
		120,
		() =>
			line("M112 12Q20 0 20 50T64 96T108 56T60 36T44 66", "#3f9a5a", 14) +
			line("M112 12Q20 0 20 50T64 96T108 56T60 36T44 66", "#7fd08a", 4) +
			box(100, 2, 26, 20, "#f2b940", 5),
	);
	/** Striped, and stronger than any suitcase. */
	const SACK = picture(
		"woven bag",
		130,
		110,
		() =>
			line("M40 26Q42 4 64 4T88 26", "#e2374a", 7) +
			box(6, 24, 118, 82, "#f7f4ee", 8) +
			times(4, (i) => box(14 + i * 28, 24, 12, 82, i % 2 ? "#e2374a" : "#3f7fc4")) +
			line("M6 50H124M6 80H124", "#e2374a", 5),
	);
	const rope = (color: string, dark: string) =>
		picture(
			`coil of rope ${color}`,
			120,
			110,
			() =>
				times(4, (i) =>
					line(
						`M${18 + i * 4} ${30 + i * 14}Q60 ${8 + i * 14} ${102 - i * 4} ${30 + i * 14}T60 ${60 + i * 12}T${18 + i * 4} ${30 + i * 14}`,
						i % 2 ? color : dark,
						11,
					),
				) + line("M96 82L114 106", color, 11),
		);
	const BLANKET = picture(
		"blanket",
		130,
		100,
		() =>
			box(4, 48, 122, 46, "#c4526a", 14) +
			box(4, 26, 122, 44, "#e2657a", 14) +
			box(4, 4, 122, 42, "#f28b9c", 14) +
			times(5, (i) => disc(22 + i * 22, 24, 6, "#ffe27a")),
	);
	/** He has let it grow for the band. */
	const HAIR = onHead("long hair", 18, 270, () =>
		[
			shape(
				"M-92 64Q-98 -6 0 -8Q98 -6 92 64Q116 150 98 226Q94 258 70 266Q82 240 74 214Q64 160 72 104Q54 46 10 30Q-46 46 -72 104Q-64 160 -74 214Q-82 240 -70 266Q-94 258 -98 226Q-116 150 -92 64z",
				"#2f2a3a",
			),
			line(
				"M-82 84Q-100 160 -86 236M82 84Q100 160 86 236M10 -2Q-50 8 -74 62M12 -2Q56 8 76 62M10 12Q-26 22 -48 50M14 12Q34 22 52 50",
				"#4d4559",
				4,
			),
		].join(""),
	);
	const POP = icon("baby-bottle", 92);

	/** Slabs before the house. */
	const YARD = picture(
		"yard before the house",
		1400,
		600,
		() =>
			box(0, 0, 1400, 600, "#d8cbb8") +
			line("M0 52H1400M0 118H1400M0 204H1400M0 320H1400M0 460H1400", "#c2b39d", 4) +
			line(
				"M700 0V600M560 0L470 600M840 0L930 600M420 0L240 600M980 0L1160 600M280 0L10 600M1120 0L1390 600",
				"#c2b39d",
				4,
			) +
			box(0, 0, 1400, 16, "#a99a86"),
	);

	/** The whole rope, as it hangs from the window. */
	const TIE = picture("what ties them together", 24, 620, () => box(7, 0, 10, 620, "#d9a55c"));
	const CHAIN: readonly (IconName | Picture)[] = [
		smallTable(),
		HOSE,
		SACK,
		rope("#d9a55c", "#b98a42"),
		POP,
		BLANKET,
		braid("#2f2a3a"),
		"chains",
		rope("#7fb3e6", "#5f93c4"),
		stockings("purple"),
	];

	return {
		row: {
			configId: 4256,
			levelName: "从作业堆里逃走",
			title: "妈妈隔一会儿看一眼！\n趁她不在，有啥都往绳上接",
			time: 180,
			tipType: "E",
			lists: ["绝处逢生"],
		},
		...itemScene(Level4256, {
			place: room({ wall: "#cfe3d2", only: [], plain: true }),
			isFixed: true,
			things: (acts) => [
				motto("书山有路", "wood"),
				thing("", opening("#9fdcf7")).at(-270, 90),
				thing("", CORD).at(10, 256),
				area("loose end", -310, 160, 24, 330),
				area("bend", 345, 437, 30, 130),
				area("upper length", 0, 496, 640, 24),
				area("lower length", 0, 378, 640, 24),
				thing("", opening("#5f6b8a")).at(262, 70),
				person(
					"watcher",
					"woman",
					{ clothes: "apron", top: "pink", shadow: false },
					{ idle: breathe({ face: "plain" }), sees: rage() },
				)
					.at(262, -150)
					.scaled(0.74)
					.hidden(),
				thing("", cupboard({ width: 230, height: 150 })).at(262, -130),
				thing("", icon("books", 130)).at(212, -2),
				group(
					"steps",
					thing("", icon("footprints", 70)).at(262, 90),
					words("嗒嗒嗒", 48, [170, 60], 0xfff4dc).at(262, 150),
				).hidden(),
				group(
					"sheng",
					Array.from({ length: 10 }, (_, i) =>
						i < 5 ? slotAt(-280 + i * 136, 496, 92) : slotAt(264 - (i - 5) * 136, 378, 92),
					),
				),
				person(
					"nv",
					"girl",
					{ clothes: "frock", top: "yellow", build: "small" },
					{
						idle: posing(
							{ handL: [92, 120], handR: [70, 150] },
							{ face: "worried", watches: "right", carries: true },
						),
					},
					{ siwa: { holds: stockings("purple"), holdsIn: "left" } },
				)
					.at(-206, -262)
					.scaled(1.2),
				person(
					"nan",
					"boy",
					{ top: "sky", build: "small" },
					{
						...acts("nan"),
						idle: posing({ handL: [100, 122], handR: [60, 60], lean: 4 }, { face: "sly", looks: "up" }),
						caught: shock(),
					},
					{ toufa: { hat: HAIR } },
				)
					.at(46, -270)
					.scaled(1.35),
				group(
					"wai",
					thing("", openSky()),
					thing("", house({ style: "block", floors: 5, width: 640, height: 1000 })).at(-30, 140),
					thing("", YARD).at(0, -360 - 300),
					// Beside her, the door would be no higher than her knee.
					thing("", icon("potted-plant", 150)).at(36, -330),
					// It is tied to a table in there.
					thing("", opening("#5f6b8a")).at(160, 366).scaled(0.72),
					thing("", TIE).at(170, 28),
					CHAIN.map((one, i) =>
						thing("", typeof one === "string" ? icon(one, 74) : one)
							.at(162 + (i % 2) * 16, 350 - i * 47)
							.scaled(typeof one === "string" ? 1 : 0.6),
					),
					person(
						"pilot",
						"boy",
						{ top: "sky", build: "small" },
						{ idle: dangle(), lands: cheer(), caught: shock() },
					)
						.at(180, -340)
						.scaled(0.96),
					person(
						"ma_ma",
						"woman",
						{ clothes: "apron", top: "pink" },
						{
							idle: posing({ handL: [60, 60], handR: [60, 60] }, { face: "friendly" }),
							greets: greet({ thing: icon("books", 130) }),
						},
					).at(-90, -470),
				)
					.above(3)
					.hidden(),
			],
			tray: { columns: 5 },
			speaker: "nan",
			onto: ["nan", "sheng", "loose end", "bend", "upper length", "lower length"],
			items: {
				muzhuo: {
					look: smallTable(),
					plays: pull,
					hint: "趁妈妈不在，木桌给哥哥",
					says: "绳头拴桌腿上！它比我沉。",
				},
				shuiguan: { look: HOSE, plays: pull, hint: "趁妈妈不在，水管给哥哥", says: "接上水管！这叫一条龙。" },
				shepidai: {
					look: SACK,
					plays: pull,
					hint: "趁妈妈不在，编织袋给哥哥",
					says: "编织袋！装得下春运，就吊得住我！",
				},
				shengzi: {
					look: rope("#d9a55c", "#b98a42"),
					plays: cheer,
					hint: "趁妈妈不在，黄绳子给哥哥",
					says: "真绳子！这才叫专业！",
				},
				pingzi: {
					look: POP,
					plays: pull,
					hint: "趁妈妈不在，奶瓶给哥哥",
					says: "奶瓶当脚蹬！妹妹说不许漏。",
				},
				tanzi: {
					look: BLANKET,
					plays: pull,
					hint: "趁妈妈不在，粉毯子给哥哥",
					says: "毯子打个结！还是热乎的。",
				},
				toufa: {
					look: braid("#2f2a3a"),
					plays: shock,
					hint: "趁妈妈不在，把哥哥的长头发拖到绳子上",
					says: "为了自由！……头好凉。",
				},
				tielian: {
					look: "chains",
					plays: pull,
					hint: "趁妈妈不在，铁链给哥哥",
					says: "铁链！狗呢？先别问狗。",
				},
				shenzi1: {
					look: rope("#7fb3e6", "#5f93c4"),
					plays: cheer,
					hint: "趁妈妈不在，蓝绳子给哥哥",
					says: "蓝绳子！……我说跳绳怎么不见了。",
				},
				siwa: {
					look: stockings("purple"),
					plays: pull,
					hint: "趁妈妈不在，妹妹手里的紫长袜给哥哥",
					says: "长袜能拉三米！妹妹，光荣！",
				},
				dianxian: { look: bareWire(), onto: "nan", plays: shock, says: "滋——！灯怎么全闪了？！" },
			},
			voices: { nan: "boy", pilot: "boy", watcher: "woman", ma_ma: "woman", nv: "girl" },
			lines: {
				1: ["nan", "作业还有六本！门锁了，走窗户！"],
				2: ["nv", "听见脚步声就别动，妈妈会来看！"],
				3: ["watcher", "你们在干什么？！再加两本！"],
				15: ["pilot", "到底啦！自由啦！"],
				16: ["ma_ma", "正好，作业本忘楼上了吧？给！"],
				22: ["nv", "给我哥！打结归他管！"],
				21: ["nv", "哥，妈妈一走，就赶紧接！"],
				24: ["nan", "就差一截！绳子还没我头发长。"],
				25: ["nv", "就差一截！哥，我的长袜够长吗？"],
				23: ["nv", "嘘！妈妈在看！先别动！"],
				20: ["nan", "电线？它漏电，一闪妈妈就来！"],
			},
		}),
	};
});
