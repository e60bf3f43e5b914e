import { Level8013 } from "../../game/subLevelCode8/Level8013";
import { byHandle } from "../kit/byHandle";
import { cry, jump, portrait, posing, rage, shock, talk, wave } from "../kit/figures";
import { icon } from "../kit/icons";
import { carRoad } from "../kit/places";
import { box, disc, line, oval, picture, shape } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { level } from "../level";
import { duel } from "../scene/duel";
import { moving, person } from "../scene/people";
import { higher, nearer } from "../scene/tall";
import { group, thing } from "../scene/thing";
import { words } from "../scene/words";

export default level(Level8013, () => {
	/** The side of a car; whoever sits in it is seen through its windows. */
	const car = picture(
		"car side",
		600,
		338,
		() =>
			shape(
				"M96 0H470Q506 0 524 34L572 176H20L66 22Q74 0 96 0zM92 28L48 168H258V28zM286 28V168H532L492 44Q486 28 470 28z",
				"#e9b23c",
			) +
			oval(300, 322, 300, 14, "#70748a") +
			box(0, 160, 600, 154, "#f5c34f", 34) +
			box(150, 280, 300, 34, "#c98a2a") +
			box(0, 226, 600, 20, "#e0a034") +
			box(268, 168, 8, 100, "#d8992e", 4) +
			box(208, 186, 44, 12, "#fff3d0", 6) +
			box(478, 186, 44, 12, "#fff3d0", 6) +
			[120, 480].map((x) => disc(x, 280, 56, "#33343f") + disc(x, 280, 28, "#c9ced8")).join(""),
	);

	/** He means it. */
	const pistol = byHandle(icon("banana", 130), 0.22, 0.24);

	/** It reaches from the windscreen to her wheel, and a radio is let into it. */
	const dashboard = picture(
		"dashboard",
		150,
		110,
		() =>
			shape("M4 110L24 34Q60 14 118 26Q140 32 146 110z", "#4a4c5e") +
			line("M28 36Q62 18 116 29", "#7b7e94", 7),
	);
	const wheel = picture(
		"steering wheel from the side",
		60,
		120,
		() =>
			`<ellipse cx="30" cy="60" rx="17" ry="52" fill="none" stroke="#23242f" stroke-width="11" transform="rotate(-14 30 60)"/>` +
			line("M28 60L4 78", "#23242f", 10),
	);

	/** His hand is below her window: it leaves her radio in sight. */
	const BENDS_DOWN = { handL: [72, 42], handR: [104, 84], lean: -8, head: -4 } as const;

	/** He doesn't read signs. */
	const gantry = picture(
		{ name: "sign over the road", tells: true },
		520,
		760,
		() =>
			box(478, 20, 24, 740, "#7d8799", 6) +
			box(60, 60, 440, 16, "#97a1b2", 6) +
			box(60, 118, 440, 12, "#7d8799", 6) +
			box(40, 0, 400, 196, "#ffffff", 18) +
			box(48, 8, 384, 180, "#2f9c68", 12) +
			line("M374 150V60M342 92L374 56L406 92", "#ffffff", 16),
	);

	return {
		row: {
			configId: 8013,
			levelName: "高速求救",
			title: "后座上坐着劫匪！\n让警察听懂，别让他听懂",
			time: 0,
			tipType: "E",
			lists: ["对话选择", "绝处逢生"],
			isAi: 1,
		},
		card: { at: [10, 70], width: 740 },
		clips: [effect("car", "8010_44")],
		...duel(
			Level8013,
			{
				place: carRoad({ time: "dusk", without: ["light"] }),
				things: [
					higher(
						thing("", gantry)
							.at(100, 172)
							.scaled(0.86)
							.holding(
								words("警察局", 68, [240, 90]).at(-50, 316),
								words("前方 500 米", 38, [250, 56]).at(-50, 248),
							),
						120,
					),
					thing("helicopter", icon("helicopter", 140)).at(-262, 494).hidden(),
					nearer(
						group(
							"che",
							[66, 128, 190].map((x, i) =>
								thing(`policeman ${i + 1}`, portrait("man-police-officer", 100))
									.at(x, 166)
									.hidden(),
							),
							person(
								"jie_fei",
								"ninja",
								{ top: "black", holds: pistol, holdsIn: "left" },
								{
									idle: posing(
										{ handL: [106, 216], handR: [58, 104], lean: 3 },
										{ face: "sly", watches: "left" },
									),
									idle2: rage({ length: 1.4 }),
									shi_bai: cry,
								},
							)
								.at(284, -222)
								.scaled(0.8),
							thing("", dashboard).at(-98, -6),
							thing("wheel", wheel).at(-42, 4),
							person(
								"role2",
								"woman",
								{ clothes: "frock", top: "pink" },
								{
									idle2: talk({ side: "left" }),
									idle: posing(
										{ handL: [96, 166], handR: [-66, 140], head: -3 },
										{ face: "scared", carries: true },
									),
									shi_bai: shock,
									cheng_gong: posing(
										{ handL: [-46, 150], handR: [96, 206], lean: 3, head: 2 },
										{ face: "laughing" },
									),
								},
							)
								.at(46, -224)
								.scaled(0.8),
							thing("yinxiangRect", icon("radio", 78)).at(-100, -14),
							thing("sung", icon("microphone", 90)).at(-22, -16).hidden(),
							thing("", car).at(120, -55).scaled(1.15),
							person(
								"caught",
								"ninja",
								{ top: "black" },
								{
									idle: posing(
										{ handL: [12, 74], handR: [12, 74], head: -5 },
										{ face: "crying", looks: "left" },
									),
								},
							)
								.at(-70, -244)
								.scaled(0.86)
								.hidden(),
							thing("notes", icon("musical-notes", 84)).at(-42, 156).hidden(),
						)
							.at(-10, -2)
							.scaled(1.02),
						1.07,
						-225,
					),
					person(
						"role1",
						"man-police-officer",
						{ clothes: "uniform", top: "blue" },
						{
							idle: posing(BENDS_DOWN, { looks: "right" }),
							idle2: posing({ ...BENDS_DOWN, head: 0 }, { looks: "right", talks: true }),
							shi_bai: wave,
							// What he has taken from him, and whom.
							cheng_gong: posing(
								{ handL: [112, 200], handR: [44, 70], lean: 4 },
								{ face: "happy", thing: pistol, carries: true },
							),
						},
					)
						.at(-288, -228)
						.scaled(1.02),
					// Apart from the car: whoever takes it up doesn't lift the car before the policeman.
					nearer(
						group(
							"found",
							moving("8013_41", icon("microphone", 110), { idle2: jump }).at(45, -106).hidden(),
							thing("41", icon("microphone", 110)).at(45, -106).hidden(),
						)
							.at(-10, -2)
							.scaled(1.02),
						1.07,
						-225,
					),
				],
				bubbles: ["role1", "role2", "jie_fei"],
			},
			{
				voices: { role1: "man", role2: "woman", jie_fei: "monster" },
				asks: "role1",
				replies: "role2",
				rounds: [
					{
						ask: "您好！这是要去哪儿呀？",
						replies: ["救命！他是坏人！", "去玩，可开心了！", "您问他，我也不知道"],
						right: 3,
						smile: "导航也懵了",
					},
					{
						ask: "后面这位，是您什么人？",
						replies: ["亲舅舅，刚认识的", "劫匪！快抓他！", "我弟弟，很乖的"],
						right: 1,
						smile: "刚满十分钟",
						leaves: { shows: ["policeman 1"] },
					},
					{
						ask: "他怎么把脸蒙起来了？",
						replies: ["因为他要抢钱！", "怕冷，今天才四十度", "他害羞，您别看了"],
						right: 2,
						smile: "得加件棉袄",
						leaves: { shows: ["policeman 2"] },
					},
					{
						ask: "他为什么拿香蕉指着您？",
						replies: ["那是枪！有子弹！", "喂我吃呢，真甜", "他说熟了会响"],
						right: 3,
						smile: "请勿试吃",
					},
					{
						ask: "您的手，怎么一直在抖？",
						replies: ["发电报呢，嘀嘀嘀", "被他吓的！", "弹钢琴，好听吧？"],
						right: 1,
						smile: "收到请回复",
						leaves: { shows: ["policeman 3"] },
					},
					{
						ask: "请出示一下您的驾照。",
						replies: ["被他抢走了！", "在舅舅兜里，钱包也在", "我没有，再见！"],
						right: 2,
						smile: "舅舅管得严",
						leaves: { shows: ["helicopter"] },
					},
					{
						ask: "那……需要我帮什么忙吗？",
						replies: ["要！快救我！", "不用，一路顺风！", "不用！（眨了八下眼）"],
						right: 3,
						smile: "眼皮都酸了",
					},
					{
						ask: "听说您一唱歌，谁都坐不住？来一首！",
						replies: ["我没带话筒……", "改天请您听", "我给您背首诗吧"],
						right: 0,
						hint: "车里的收音机往下划，再把话筒拖给女司机",
					},
				],
				lines: {
					33: ["role2", "我——是——一——只——大——白——鹅——"],
					35: ["jie_fei", "你俩聊得挺欢啊？开车！"],
					36: ["jie_fei", "别唱了！我自首！我自首！"],
				},
			},
		),
	};
});
