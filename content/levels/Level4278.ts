import { Level4278 } from "../../game/subLevelCode4/Level4278";
import { byHandle } from "../kit/byHandle";
import {
	adore,
	dance,
	greet,
	hit,
	keeping,
	motion,
	posing,
	pull,
	rage,
	shake,
	shock,
	sleep,
	swing,
	talk,
} from "../kit/figures";
import { icon } from "../kit/icons";
import { pile } from "../kit/pile";
import { alley } from "../kit/places";
import { disc, drawing, hang, line, oval, picture, shape, times } from "../kit/shapes";
import { LAMPLIGHT, shining } from "../kit/shining";
import { effect } from "../kit/sounds";
import { door, sofa } from "../kit/things";
import { level } from "../level";
import { itemScene, slotAt } from "../scene/itemScene";
import { motto } from "../scene/motto";
import { animal, person } from "../scene/people";
import { higher } from "../scene/tall";
import { group, thing } from "../scene/thing";

export default level(Level4278, () => {
	/** Three glasses, each with more water than the one before: do, re, mi. */
	const GLASSES = picture("three glasses of water", 120, 100, () =>
		times(3, (i) => {
			const [left, top] = [3 + i * 39, 66 - i * 18];
			return (
				shape(`M${left} 10h36l-4 82h-28z`, "#bfe3f7") +
				shape(`M${left + 5} ${top}h26l-2 ${86 - top}h-22z`, "#2f9be0") +
				line(`M${left + 27} 18l-2 60`, "#ffffff", 4)
			);
		}),
	);

	/** Lines for the washing, strung across the alley: whatever is found hangs there like notes. */
	const staves = shining(
		picture("washing lines like staves", 1140, 210, () =>
			times(2, (row) =>
				[
					line(
						times(5, (i) => {
							const y = 14 + row * 98 + i * 17;
							return `M0 ${y}Q570 ${y + 20} 1140 ${y}`;
						}),
						"#e9c9a8",
						3,
					),
					times(13, (i) => disc(66 + i * 84, 18 + row * 98 + 10 * (1 - ((i - 6) / 6) ** 2), 8, "#FFE28A")),
				].join(""),
			),
		),
		// Its bulbs are lit.
		{ ...LAMPLIGHT, reach: 1000, from: 0.4 },
	);
	const tiedBox = picture(
		"box tied up",
		150,
		150,
		() =>
			hang(icon("package", 150), 75, 75) +
			line("M46 124V60L104 27M104 124V60L46 27", "#e8c98a", 8) +
			line("M75 43q-34 -34 -38 -8t38 8q34 -34 38 -8t-38 8", "#e8c98a", 7),
	);
	const rug = drawing(
		"rug",
		380,
		90,
		() =>
			oval(190, 45, 188, 43, "#7d3f58") +
			oval(190, 45, 164, 34, "#d99a5c") +
			oval(190, 45, 146, 28, "#96506a"),
	);
	/** What else the house no longer wants. */
	const junk = pile(
		"heap of junk",
		220,
		200,
		["television", 60, 130, 120, -8],
		["broken-chain", 150, 150, 70],
		["old-key", 170, 70, 60, 30],
		["teddy-bear", 120, 70, 100, 14],
		["basket", 160, 140, 110, 6],
	);
	/** Somebody has thrown it out, and he has found it. */
	const armchair = sofa({ width: 270, height: 230, color: "#b0564a", cushion: "#d8a04a" });
	const naps = keeping(sleep(), {
		seat: "sits",
		crouch: 36,
		legL: -6,
		legR: 6,
		handL: [64, 50],
		handR: [18, 58],
	});
	/** One hand after the other, on the bucket between his knees. */
	const drums = motion(1, { face: "laughing" }, (share, _, length) => {
		const beat = 15 * swing(share, length, 0.5);
		return { seat: "sits", crouch: 36, legL: -14, legR: 14, handL: [24, 46 + beat], handR: [24, 46 - beat] };
	});
	/** Nobody has ever slept through that. */
	const pan = byHandle(
		picture(
			"old pan",
			130,
			230,
			() =>
				line("M65 130V220", "#5a3424", 20) +
				disc(65, 66, 64, "#46525f") +
				disc(65, 64, 56, "#7f93a8") +
				disc(65, 66, 44, "#677a8e") +
				line("M34 46Q46 26 72 26", "#cfdbe6", 8),
		),
		0,
		0.38,
		-15,
	);

	/** Into its narrow end, and up to the windows. */
	const sings = posing(
		{ handL: [96, 96], handR: [64, 196], lean: -1, head: 2 },
		{ face: "happy", mouth: "roar", thing: byHandle(icon("megaphone", 136), 0.05, 0.34, -18), side: "right" },
	);

	/** The pan hangs beside his ear, and she takes a swing. */
	const plots = posing(
		{ lean: -5, head: -4, handL: [112, 250], handR: [152, 232], legL: -14, legR: 10 },
		{
			face: "sly",
			mouth: "grin",
			watches: "right",
			thing: pan,
			side: "right",
			carries: true,
			look: { holds: icon("spoon", 150), holdsIn: "left" },
		},
	);

	return {
		row: {
			configId: 4278,
			levelName: "垃圾场音乐会",
			title: "没有乐器？\n用没人要的东西，凑一支乐队",
			time: 180,
			tipType: "E",
			lists: ["绝处逢生"],
		},
		...itemScene(Level4278, {
			place: alley({ only: [], time: "night" }),
			things: (acts) => [
				motto("噪音乐队", "neon"),
				higher(thing("", staves).at(0, 432), 80),
				higher(
					group(
						"yue_dui",
						Array.from({ length: 11 }, (_, i) =>
							slotAt(-241 + (i % 6) * 102 + (i > 5 ? 51 : 0), i < 6 ? 472 : 378, 88),
						),
					),
					80,
				),
				thing("", door({ width: 190, height: 360, color: "#7a5a4a" })).at(-262, 50),
				thing("", junk).at(316, -20),
				thing("xiangzi", tiedBox).at(-310, -214),
				thing("", rug).at(206, -262),
				thing("", armchair).at(218, -136).scaled(1.2),
				person(
					"nan",
					"old-man",
					{ clothes: "tunic", top: "grey" },
					{
						idle: naps,
						"4278_16": dance(),
						"4278_17": rage(),
						wakes: shock(),
						drums,
					},
				)
					.at(226, -256)
					.scaled(1.2),
				person(
					"nv",
					"girl",
					{ clothes: "overalls", top: "yellow" },
					{ ...acts("nv"), idle: plots, "4278_16": dance(), sings },
				)
					.at(-222, -256)
					.scaled(1.24),
				// It knows what comes now.
				animal(
					"mao",
					"cat-face",
					{ size: 150 },
					{ idle: posing({ handL: [66, 172], handR: [66, 172] }, { face: "scared", watches: "up left" }) },
				).at(18, -272),
				thing("gu", icon("bucket", 220)).at(226, -232).turned(180).hidden(),
			],
			tray: { columns: 7, cell: 96 },
			speaker: "nv",
			items: {
				tielian: { look: "chains", plays: shake(), hint: "摇一摇，哗啦啦", says: "铁链一摇，沙锤！" },
				gunzi: { look: "broom", plays: dance(), hint: "扫帚也能站着弹", says: "扫帚当低音琴，嘣，嘣。" },
				tiechan: {
					look: "spoon",
					plays: hit({ face: "happy" }),
					hint: "两把敲一敲",
					says: "勺子敲勺子，叮叮当！开饭……不，开唱！",
				},
				gear: {
					look: "gear",
					plays: greet,
					hint: "圆圆的铁片，挂起来敲",
					says: "齿轮挂起来，三角铁……圆角铁！",
				},
				bucket: {
					look: "bucket",
					plays: hit({ face: "happy" }),
					hint: "倒过来，就是鼓",
					says: "水桶倒过来，咚！鼓手有了！",
				},
				glass: {
					look: GLASSES,
					plays: adore(),
					hint: "装点水，敲出哆来咪",
					says: "杯子装水，哆、来、咪……喝了一口，变发了。",
				},
				comb: {
					look: "hair-pick",
					plays: talk(),
					hint: "梳子包上纸，能吹",
					says: "梳子当口琴，还掉了两根头发。",
				},
				jiandao: { look: "scissors", onto: "xiangzi" },
				package: {
					look: "package",
					plays: hit({ face: "happy" }),
					hint: "捆着的箱子，先剪开",
					says: "空箱子坐着拍，咚咚！屁股也有节奏。",
				},
				knot: {
					look: "knot",
					plays: pull,
					hint: "捆箱子的绳子绷紧，就是弦",
					says: "绳子绷紧，一弹——猫跑了。",
				},
				coin: {
					look: "coin",
					plays: shake(),
					hint: "箱子里掉出来几个，放罐子里摇",
					says: "硬币放罐子里，全是钱的声音！",
				},
				megaphone: {
					look: "megaphone",
					plays: talk(),
					hint: "主唱得让人听见",
					says: "喇叭！主唱是我，谁也别抢！",
				},
				alarmClock: { look: "alarm-clock", plays: shock, says: "闹钟当伴奏……把爷爷吵醒了！" },
				firecracker: { look: "firecracker", plays: shock, says: "来点烟火效果……爷爷跳起来了！" },
			},
			voices: { nv: "girl", nan: "oldMan" },
			lines: {
				24: ["nv", "剪刀不响！看看什么捆着，剪开它！"],
				23: ["nv", "鞭炮？爷爷说了别炸！"],
				22: ["nv", "闹钟？爷爷一听就醒！"],
				1: ["nv", "睡吧爷爷！没钱买乐器，可我有整条巷子！"],
				2: ["nan", "说了别响、别炸！全部扔掉！"],
				15: ["nan", "这一觉睡得真香！……咦，那是我家的桶！"],
				16: ["nv", "谢谢赞助！请上台打鼓！"],
				20: ["nan", "咚！咚咚！……再来一首！"],
				21: ["nan", "我眯一会儿。敲敲打打不怕，就怕铃响，怕炸！"],
				19: ["nv", "剪开了！绳子、硬币、箱子，全是宝贝！"],
				17: effect("tear", "4278_box"),
			},
		}),
	};
});
