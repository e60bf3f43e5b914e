import { Level4253 } from "../../game/subLevelCode4/Level4253";
import { combined } from "../kit/combined";
import { adore, cheer, greet, keeping, posing, shock } from "../kit/figures";
import { icon } from "../kit/icons";
import { street } from "../kit/places";
import { at, box, disc, line, markup, mirrored, picture, shape, times } from "../kit/shapes";
import { footBack, footNails, goldChain } from "../kit/things";
import { written } from "../kit/written";
import { level } from "../level";
import { banner } from "../scene/banner";
import { itemScene } from "../scene/itemScene";
import { on } from "../scene/landing";
import { person } from "../scene/people";
import { area, thing } from "../scene/thing";
import { draggable } from "../scene/toolkit";

export default level(Level4253, () => {
	/** Its roof is open, and its bonnet goes on beyond the screen. */
	const CAR = picture(
		"long open car",
		900,
		290,
		() =>
			box(30, 180, 860, 54, "#3a3640") +
			shape("M10 70Q10 26 60 24H590L640 30Q830 40 888 96L896 200H10z", "#b3203a") +
			shape("M10 104H892L896 200H10z", "#8f1730") +
			box(0, 14, 606, 20, "#f2c9a0", 10) +
			line("M300 40V190M590 40V190", "#8f1730", 5) +
			box(250, 66, 34, 9, "#f3d98a", 4) +
			box(540, 66, 34, 9, "#f3d98a", 4) +
			line("M14 108H890", "#f3d98a", 6) +
			[130, 700]
				.map(
					(x) =>
						disc(x, 206, 78, "#6d1024") +
						disc(x, 214, 68, "#3a3640") +
						disc(x, 214, 40, "#e9e2d8") +
						disc(x, 214, 14, "#a39a90") +
						times(4, (i) => line(`M${x} 214l${[0, 36, 0, -36][i]} ${[36, 0, -36, 0][i]}`, "#a39a90", 6)),
				)
				.join(""),
	);
	const SEATS = picture("seats of the car", 620, 200, () =>
		[
			box(0, 20, 390, 180, "#d99a6a", 34),
			line("M130 34V190M260 34V190", "#c08354", 6),
			box(440, 20, 150, 180, "#d99a6a", 34),
		].join(""),
	);
	const WINDSCREEN = picture(
		"windscreen",
		190,
		200,
		() => shape("M86 8L180 190H92L56 14z", "#cfeaf2") + line("M84 4L178 192", "#8f98a3", 9),
	);
	const WHEEL = picture(
		"steering wheel",
		84,
		100,
		() => line("M16 10L44 96", "#3a3640", 13) + line("M30 52L78 78", "#3a3640", 9),
	);
	const hand = (sleeve: string, cuff: string) =>
		picture(
			{ name: `hand with a sleeve ${sleeve}`, tells: true },
			130,
			96,
			() =>
				box(0, 26, 44, 50, sleeve, 8) +
				box(38, 28, 14, 46, cuff, 4) +
				shape(
					"M50 34Q70 20 92 26L120 34Q130 40 120 46L98 44L124 54Q130 62 118 64L96 58L114 70Q114 80 102 76L80 70Q62 78 50 70z",
					"#f6c39c",
				) +
				line("M98 44L92 43M96 58L88 56", "#dd9f78", 4),
		);
	/** His arm is behind her, and his fingers come over her far shoulder. */
	const EMBRACE = picture("fingers over her shoulder", 72, 62, () => {
		const fingers = "M56 16L52 46M43 12L37 50M30 13L23 48M19 18L12 41";
		return line(fingers, "#dd9f78", 17) + line(fingers, "#f6c39c", 13);
	});
	/** She holds them up over the door, and has no shoes on. */
	const FEET = picture("her feet on the door", 176, 140, () => {
		const foot = at(88, 8, markup(footBack()) + markup(footNails("smooth")), 0.14, 8);
		return mirrored(176, foot) + foot;
	});
	const BELT = picture(
		"seat belt",
		110,
		120,
		() =>
			line("M54 4Q20 60 52 88", "#59606b", 20) +
			box(28, 74, 54, 32, "#3a3640", 8) +
			box(40, 96, 30, 22, "#c6ccd4", 4) +
			box(36, 82, 38, 12, "#e2574c", 4),
	);
	const WORN_BELT = picture("fastened seat belt", 140, 180, () => line("M128 4L14 174", "#59606b", 20));
	/** Joy twice, side by side. */
	const JOY = picture(
		{ name: "double happiness", tells: true },
		110,
		110,
		() =>
			box(3, 3, 104, 104, "#e23b3b", 10) +
			[10, 54]
				.map(
					(x) => `<g transform="translate(${x} 10) scale(.5 1)">${written("喜", 46, 45, 92, "#ffe9a8")}</g>`,
				)
				.join(""),
	);
	const VEIL = picture("bridal veil", 120, 120, () =>
		[
			shape(
				"M60 8Q112 10 114 112Q100 104 90 114Q76 104 60 114Q44 104 30 114Q20 104 6 112Q8 10 60 8z",
				"#ffffff",
			),
			shape("M60 24Q88 34 88 104Q74 96 60 106Q46 96 32 104Q32 34 60 24z", "#eef1f7"),
			times(5, (i) => disc(28 + i * 16, 24 - 7 * Math.sin((Math.PI * i) / 4), 8, "#ff9fb4")),
		].join(""),
	);
	/** Gold, with a stone as large as an egg. */
	const NECKLACE = combined(goldChain(), [icon("gem-stone", 56), 0, -28]);
	const WIND = picture({ name: "wind of the drive", flies: true }, 760, 420, () =>
		[
			[40, 30, 200],
			[420, 70, 260],
			[120, 150, 150],
			[520, 210, 200],
			[20, 280, 220],
			[380, 370, 240],
		]
			.map(([x, y, length]) => line(`M${x} ${y}h${length}`, "#ffffff", 8))
			.join(""),
	);
	const leansBack = posing({ handL: [60, 120], handR: [60, 120], lean: 8, head: 4 }, { face: "happy" });
	const steers = keeping(
		posing({ handL: [40, 80], handR: [34, 0], lean: -4 }, { face: "cross", looks: "left", thing: null }),
		{ yields: true },
	);

	return {
		row: {
			configId: 4253,
			levelName: "霸总抢亲",
			title: "霸道总裁来抢亲！\n帮他抢得像样一点",
			time: 180,
			tipType: "E",
		},
		...itemScene(Level4253, {
			place: street({ freeCorners: true }),
			things: (acts) => [
				thing("feng", WIND).at(0, 210).hidden(),
				banner("今日大婚 百年好合", 0, 410),
				thing("", SEATS).at(-65, -90),
				person(
					"naima",
					"old-woman",
					{ clothes: "tunic", top: "purple", pattern: "dots", build: "fat" },
					{
						...acts("naima"),
						idle: greet,
						sits: posing({ handL: [60, 70], handR: [60, 70] }, { face: "friendly" }),
						off: leansBack,
					},
				)
					.at(300, -330)
					.scaled(1.1)
					.hidden(),
				area("qianzuo", 160, -30, 200, 260),
				draggable(
					person(
						"hou1",
						"man",
						{ clothes: "shirt", top: "black", young: true, face: "cross" },
						{
							...acts("hou1"),
							idle: posing(
								{ handL: [50, 50], handR: [50, 50], lean: 2 },
								{ face: "cross", watches: "right" },
							),
							drives: steers,
							off: posing({ handL: [40, 80], handR: [34, 0], lean: 6 }, { face: "startled", thing: null }),
						},
						{ daizi: { wears: icon("necktie", 96) }, smiles: { face: "happy" } },
					),
					"hou1",
				)
					.at(-258, -330)
					.scaled(1.12),
				draggable(
					person(
						"hou2",
						"woman",
						{ clothes: "gown", top: "white", young: true },
						{
							...acts("hou2"),
							idle: posing(
								{ handL: [50, 60], handR: [50, 60], lean: -3 },
								{ face: "content", watches: "left" },
							),
							off: leansBack,
						},
						{ tousha: { head: "woman-with-veil" }, xianglian: { wears: NECKLACE } },
					),
					"hou2",
				)
					.at(-50, -330)
					.scaled(1.12),
				on("hou1", area("lian", -258, 60, 160, 170)),
				// Whoever stands behind it is pressed through it.
				thing("", WINDSCREEN).at(272, -66),
				thing("fangxiang", WHEEL).at(219, -116),
				thing("jiao", FEET).at(62, -104),
				thing("che", CAR).at(75, -270),
				thing("xi2", JOY).at(70, -240).hidden(),
			],
			isFixed: true,
			tray: { columns: 9, cell: 77 },
			items: {
				shou: {
					look: hand("#2f3340", "#ffffff"),
					onto: "hou2",
					lands: { at: [36, 226], size: 58, on: "hou2", look: EMBRACE },
					plays: cheer,
					hint: "黑袖子的手拖到新娘肩上",
					says: [
						["hou1", "这个女人，我抢走了！开车！"],
						["hou2", "……谁开？"],
					],
				},
				lian: {
					by: "tap",
					onto: "lian",
					plays: posing({ handL: [50, 50], handR: [50, 50] }, { face: "happy", talks: true }),
					hint: "点一下总裁的冷脸，让他笑",
					says: "我从来不笑。……哈，哈，哈。",
				},
				anquandai: {
					look: BELT,
					lands: { at: [4, 168], size: 160, on: "hou2", look: WORN_BELT },
					plays: greet,
					hint: "安全带给新娘",
					says: "抢归抢，安全第一。",
				},
				daizi: {
					look: "necktie",
					plays: cheer,
					hint: "先把黑袖子的手给新娘，再把领带给总裁",
					says: "领带一系，半个城都归我。",
				},
				tousha: {
					look: VEIL,
					plays: adore(),
					hint: "白头纱给新娘",
					says: "人可以被抢，头纱不能歪。",
				},
				xianglian: {
					look: NECKLACE,
					plays: adore(),
					hint: "先给总裁系领带，再把项链给新娘",
					says: [
						["hou1", "这条项链，值三条街。"],
						["hou2", "那能换个司机吗？"],
					],
				},
				shouji2: {
					look: "mobile-phone",
					plays: posing({ handR: [84, 240], handL: [50, 60] }, { face: "friendly", talks: true }),
					hint: "先把黑袖子的手给新娘，再把手机给她",
					says: "喂，奶妈？我被抢了，你快来，带点吃的。",
				},
				suolian: {
					look: "chains",
					onto: ["hou1", "che"],
					lands: { at: [-75, -195], size: 110 },
					plays: cheer,
					hint: "锁链给总裁，他要锁车",
					says: [
						["hou1", "车门锁死！你逃不掉了！"],
						["hou2", "我没逃呀，车也没动。"],
					],
				},
				nv: { by: "tap", onto: "jiao", hint: "点一下新娘翘在车门上的脚", says: "脚放下！抢亲呢，严肃点！" },
				xi: {
					look: JOY,
					onto: ["che", "hou1", "hou2"],
					plays: cheer,
					hint: "红喜字拖到车上",
					says: "贴上喜字，就不算抢了。",
				},
				naima: {
					by: "tap",
					// Pulling her to the wheel means the same.
					anyhow: true,
					hint: "手、领带、项链、手机都给完，奶妈就来了，点她",
					says: "两个都坐后排，谁开车？你，前面去！",
				},
				fangxiang: { by: "tap" },
				che: { by: "tap" },
				hou1: { onto: ["fangxiang", "qianzuo"] },
				hou2: { onto: ["fangxiang", "qianzuo"] },
				naiShou: {
					look: hand("#9a62c4", "#f3d98a"),
					onto: ["hou1", "fangxiang"],
					plays: shock(),
					hint: "先点奶妈，再把她的紫袖子手拖给总裁",
					says: [["naima", "别老回头看新娘，看路！"]],
				},
			},
			voices: { hou1: "man", hou2: "woman", naima: "woman" },
			lines: {
				4: ["naima", "系好！这位师傅是新手！"],
				14: ["naima", "笑一个！对乘客要有礼貌！"],
				15: ["naima", "锁好！别让司机跑了！"],
				16: ["naima", "小姐，脚收好，要起步了！"],
				17: ["naima", "贴个喜字，路上没人敢按喇叭！"],
				22: ["hou1", "我是来抢亲的……怎么成司机了？！"],
				21: ["hou1", "先给她系！她比车贵！"],
				23: ["hou1", "总裁从不自己打电话。"],
				28: ["hou2", "锁我干吗？我又没想跑！"],
				29: ["hou2", "司机座空着……咱俩都坐后排？"],
				30: ["hou1", "我只会喊“开车”，不会开车！"],
				31: ["hou1", "我这只手，搭哪儿才够霸道？"],
				32: ["hou1", "搭自己肩上？那叫落枕！"],
				34: ["hou2", "我都被抢了，车怎么还不走？"],
				33: ["hou2", "我会开，可我是被抢的！"],
				24: ["hou1", "这是给新娘的！"],
				26: ["naima", "我坐后排，手够不着方向盘！"],
				27: ["hou1", "方向盘……谁来手把手教我？"],
				35: ["naima", "脸拉这么长，谁肯教你开车？"],
				36: ["naima", "小姐脚还翘着呢，先别学开车！"],
				38: ["naima", "谁坐这儿？叫我一声，我来安排！"],
				37: ["hou2", "我会开！手把手，教他去！"],
				25: ["hou2", "我系领带？那谁是总裁？"],
			},
		}),
	};
});
