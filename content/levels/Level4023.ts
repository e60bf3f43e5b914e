import { Level4023 } from "../../game/subLevelCode4/Level4023";
import { combined } from "../kit/combined";
import {
	cheer,
	creature,
	faint,
	hug,
	inStance,
	pictureOf,
	posing,
	rise,
	shock,
	sleep,
	walk,
	wave,
} from "../kit/figures";
import { icon } from "../kit/icons";
import { stream } from "../kit/places";
import { at, box, cutTo, disc, hang, line, markup, oval, faint as pale, picture, shape } from "../kit/shapes";
import { chainsaw, crowbar, door, house, tree, wallClock } from "../kit/things";
import { swimmingCrocodile } from "../kit/things/crocodile";
import { level } from "../level";
import { shadowUnder } from "../scene/groundShadows";
import { itemScene } from "../scene/itemScene";
import { animal, person } from "../scene/people";
import { twoLooks } from "../scene/stage";
import { area, thing } from "../scene/thing";
import { towed } from "../scene/towed";
import { bareRails, way } from "../scene/way";
import { words } from "../scene/words";

export default level(Level4023, () => {
	const drainpipe = picture(
		"drainpipe on the wall",
		110,
		262,
		() =>
			line("M30 0V226Q30 246 50 246H96", "#3f93a8", 20) +
			line("M25 0V226Q25 241 46 241H96", "#8fd0dc", 4) +
			[30, 186].map((y) => box(16, y, 28, 16, "#f2b84a", 5)).join(""),
	);
	/** The whole of it comes off: nothing stays on the wall that could be pulled at. */
	const pipe = picture(
		"pipe",
		200,
		84,
		() =>
			line("M12 18H162Q184 18 184 40V74", "#3f93a8", 20) + line("M12 13H160Q189 13 189 40V74", "#8fd0dc", 4),
	);
	/** It turns in the stream, and has no edge. */
	const whirl = picture(
		"whirlpool",
		190,
		76,
		() =>
			pale(0.25, oval(95, 38, 92, 34, "#2f6f90")) +
			pale(0.35, oval(95, 40, 62, 22, "#2a6384")) +
			pale(0.6, oval(95, 42, 26, 9, "#1d4a68")) +
			pale(
				0.7,
				line(
					"M8 44Q14 8 96 8Q170 10 182 36M160 58Q120 74 70 66Q30 58 36 38Q48 20 98 22Q146 24 148 40M128 52Q96 60 70 50Q60 40 92 34",
					"#e4f5fa",
					5,
				),
			),
	);
	const stump = picture(
		"low stump",
		380,
		640,
		() =>
			shape(
				"M160 584H220V612Q232 626 262 636Q226 642 206 632L190 640L174 632Q154 642 118 636Q148 626 160 612z",
				"#a06a42",
			) + oval(190, 582, 31, 10, "#e0b98a"),
	);
	const stick = picture(
		"iron stick to fetch",
		100,
		100,
		() =>
			line("M14 86L86 14", "#59626f", 17) +
			line("M14 86L86 14", "#8d97a8", 11) +
			line("M16 80L80 16", "#dfe6ee", 4) +
			line("M20 68L32 80M68 20L80 32", "#59626f", 6),
	);
	const golden = (name: string, color: string) =>
		picture(
			name,
			92,
			92,
			() => line("M24 82L62 26", "#a06a42", 10) + shape("M46 10L84 34Q70 58 52 52L38 30Q36 16 46 10z", color),
		);

	const hall = house({ width: 330, height: 500, color: "#f7d9c4", roof: "#b5655a" });
	/** Ten minutes to go. */
	const clockTower = picture(
		{ name: "clock of the hall", tells: true, furnishes: true },
		180,
		210,
		() =>
			box(22, 20, 136, 190, "#e8b79a", 8) +
			shape("M0 34L90 0L180 34z", "#b5655a") +
			hang(wallClock({ size: 92, hour: 10 }), 90, 80),
	);
	/** It lies where it has fallen asleep. */
	const sleeper = pictureOf(
		"sleeping leopard",
		inStance(creature("leopard", { size: 170, head: -0.35 }), { face: "asleep" }),
		200,
		190,
	);
	/** Whoever has bitten on iron. */
	const toothache = combined(swimmingCrocodile(250), [icon("adhesive-bandage", 58), 74, 4]);
	/** She wears them round her neck: they bring luck. */
	const luckySocks = picture(
		"lucky socks",
		100,
		150,
		() => line("M14 4L50 66L86 4", "#e8434e", 6) + hang(icon("socks", 92), 50, 100),
	);
	/** A suitcase, and how it stands open. */
	const suitcase = (open: boolean) =>
		picture(
			`suitcase ${open}`,
			120,
			130,
			() =>
				(open
					? box(8, 2, 104, 60, "#3f9fd0", 10) + box(16, 10, 88, 46, "#ffe9c4", 6)
					: line("M44 50V36H76V50", "#2d7fae", 8)) +
				box(4, 50, 112, 76, "#4fb6e8", 12) +
				(open ? box(12, 54, 96, 16, "#2d5f7e", 6) : "") +
				box(26, 50, 12, 76, "#2d7fae") +
				box(82, 50, 12, 76, "#2d7fae"),
		);

	const suitcaseShade = picture("shade under the suitcase", 200, 40, () =>
		pale(0.38, oval(100, 20, 98, 17, "#2a3a24")),
	);

	/** As deep in the river as whoever rows it makes it. */
	const boat = picture("boat in the river", 112, 112, () =>
		at(
			0,
			0,
			cutTo(0, 0, 210, 156, markup(icon("canoe", 210))) +
				pale(
					0.5,
					shape("M20 154Q40 144 62 154T106 154T150 154T194 150Q170 178 106 178Q44 178 20 154z", "#3f7288"),
				) +
				line("M26 154Q44 146 62 154T106 154T150 154T184 150", "#8fc0cc", 5),
			112 / 210,
		),
	);

	/** Whatever swims has rings round it. */
	const rings = picture("rings on the water", 190, 70, () =>
		pale(
			0.55,
			line("M6 40Q2 14 60 8M186 30Q190 58 128 64M24 42Q22 24 66 19M166 30Q168 48 122 53", "#d9f2f8", 5),
		),
	);
	/** Only half of whoever swims looks out. */
	const waterline = picture("waterline", 150, 44, () =>
		pale(0.72, shape("M0 22Q20 6 40 14T80 12T116 14T150 20Q140 44 75 44Q10 44 0 22z", "#5f9aa8")),
	);
	/** One holds on to it on the far side; nothing is before the planks. */
	const farRope = picture("rope on the far side of the bridge", 480, 130, () =>
		[
			[24, 432].map((x) => box(x, 0, 24, 128, "#7a4f32", 8) + box(x + 4, 4, 7, 120, "#a8744a", 3)).join(""),
			line("M36 18Q240 92 444 18", "#8a5a35", 13),
			line("M36 16Q240 90 444 16", "#e6c08a", 7),
			line("M104 44V124M172 56V124M240 58V124M308 56V124M376 44V124", "#b98d58", 5),
		].join(""),
	);
	/** What lies over the river darkens it. */
	const shade = picture({ name: "shadow of the bridge", shines: null }, 430, 60, () =>
		pale(0.3, shape("M0 8H430L410 44Q300 56 214 48T24 44z", "#173f55")),
	);
	/** What a bridge stands on: squared stones, deep in the bank. */
	const abutment = picture(
		"stones below the end of a bridge",
		170,
		120,
		() =>
			pale(0.3, oval(85, 106, 84, 13, "#24402e")) +
			shape("M10 20L24 2H146L160 20V100Q150 110 130 108H40Q16 110 10 100z", "#9c8f86") +
			shape("M10 20L24 2H146L160 20z", "#d9ccbe") +
			line(
				"M12 48H158M14 76H156M60 22V48M112 22V48M36 50V76M86 50V76M134 50V76M60 78V106M110 78V106",
				"#786c66",
				4,
			),
	);
	/** What candidates have to know; most of it is still rolled up. */
	const rules = picture(
		"contract of three metres",
		84,
		96,
		() =>
			box(10, 2, 64, 78, "#fff8e2", 3) +
			line("M24 16H60", "#d8432f", 7) +
			line("M20 32H64M20 44H64M20 56H52", "#b8a58a", 4) +
			box(4, 70, 76, 22, "#f0dcae", 11) +
			line("M12 78H72", "#d0b67e", 3),
	);
	const rolledUp = picture(
		"rolled-up contract",
		150,
		104,
		() =>
			// Its beginning hangs down, with the title and a seal.
			shape("M24 30H126V92L114 100L102 92L90 100L78 92L66 100L54 92L42 100L24 92z", "#fff8e2") +
			disc(112, 72, 9, "#d8432f") +
			box(8, 6, 134, 36, "#f0dcae", 17) +
			line("M24 32H126", "#d0b67e", 5) +
			disc(16, 24, 15, "#fff3d4") +
			line("M16 16Q24 18 22 26T12 30Q6 22 13 19", "#c9a862", 4),
	);
	/** The paper hangs on it, with a small roof against the rain. */
	const notices = picture(
		"post with paper",
		130,
		210,
		() =>
			pale(0.3, oval(65, 200, 46, 9, "#3a2a20")) +
			box(56, 20, 18, 182, "#8a5a38", 5) +
			shape("M65 0L130 34V46H0V34z", "#b5655a") +
			line("M16 46V98M114 46V98M16 98H114", "#6f4a30", 9),
	);

	return {
		row: {
			configId: 4023,
			levelName: "美女过河",
			title: "考试还有十分钟，考场在对岸！\n给她搭座桥",
			time: 150,
			tipType: "E",
			lists: ["绝处逢生"],
		},
		card: { at: [0, 60], width: 760 },
		...itemScene(Level4023, {
			place: stream({ only: [], time: "dusk", width: 1500, seed: 2 }),
			things: () => [
				towed("一定能过", 195),
				thing("", clockTower).at(-225, 418),
				thing("", hall).at(-225, 150),
				thing("men", door({ width: 136, height: 286, color: "#8f4a3c" })).at(-252, 46),
				shadowUnder(560, -84, 150),
				twoLooks("shu", tree({ width: 380, height: 640 }), stump).at(560, 230),
				thing("shuiguanSpine", drainpipe).at(-126, 46),
				person(
					"nan",
					"man-detective",
					{ clothes: "suit", top: "navy", holds: icon("alarm-clock", 150) },
					{
						idle: posing(
							{ handL: [22, 128], handR: [98, 204], lean: -4 },
							{ watches: "right", face: "angry" },
						),
						"4023_19": wave({ thing: icon("ring-buoy", 170) }),
					},
				)
					.at(-250, -190)
					.scaled(1.1)
					.hidden(),
				[-214, 178].map((x) => thing("", abutment).at(x, -284).scaled(0.62, 0.8)),
				thing("", shade).at(-14, -292),
				thing("", farRope).at(-14, -152),
				bareRails(14, [168, -246], [-28, 1], 58),
				way(14, [168, -246], [-28, 1], { size: 58 }),
				thing("xiang_ying", suitcaseShade).at(536, -306).scaled(0.74),
				animal("baoziSpine", "leopard", { size: 170, head: -0.35 }, { "4023_2": sleep, "4023_18": hug }).at(
					670,
					-392,
				),
				thing("xuanwo", whirl).at(62, -344).scaled(0.68, 0.62),
				thing("", rings).at(-112, -378).scaled(1.6),
				thing("", rings).at(156, -402).scaled(0.7),
				animal("eyuSpine", swimmingCrocodile(360), { shadow: false }, { "4023_12": faint })
					.at(-98, -424)
					.holding(thing("", waterline).at(0, 32).scaled(2.1, 1.4)),
				thing("zhuzi", notices).at(-500, -374),
				// Whoever grips the post means what lies on it.
				area("juan", -500, -330, 140, 220).holding(
					thing("", rolledUp)
						.at(0, 62)
						.holding(words("合同", 30, [70, 34], 0x3a2a24).at(-10, -14)),
				),
				person(
					"nv",
					"woman-student",
					{ clothes: "frock", top: "sky" },
					{
						idle: posing(
							{ handL: [156, 140], handR: [56, 186], lean: 8, head: 4 },
							{ watches: "left", face: "desperate" },
						),
						walk,
						shock,
						"4023_19": cheer,
					},
					{ wazi: { wears: luckySocks } },
				)
					.at(330, -290)
					.scaled(1.34),
				// Before the bridge, so that neither hides the other's face.
				person("heshen", "old-man", { clothes: "robe", top: "teal" }, { idle: rise })
					.at(62, -346)
					.scaled(0.5)
					.hidden(),
				twoLooks("xinglixiang", suitcase(false), suitcase(true)).at(526, -244),
			],
			opensAt: [60, 0],
			tray: { columns: 4, cell: 84, alone: true },
			// What is let go on the river god is meant for the bridge behind him.
			onto: ["nv", "heshen"],
			speaker: "nv",
			items: {
				baozi_2: {
					look: sleeper,
					at: [670, -313],
					hint: "点开右边的行李箱，铁棍给豹子；它睡着了，拖到桥上",
					says: "豹子趴着当桥，毛茸茸的！",
				},
				tiegun: {
					look: stick,
					at: [538, -204],
					hint: "豹子玩过的铁棍，拖到桥上",
					says: "铁棍也铺上，豹子还想要呢。",
				},
				shuiguan: {
					look: pipe,
					at: [-330, -126],
					hint: "撬棍给门边的水管，撬下来拖到桥上",
					says: "水管铺路，脚底凉凉的。",
				},
				tieqiao: { look: crowbar(), hint: "撬棍拖到桥上，下班啦", says: "撬棍下岗，改行当桥。" },
				xinglixiang_2: {
					look: suitcase(true),
					at: [526, -244],
					hint: "空行李箱拖到桥上，轻装上阵",
					says: "箱子里本来装的是复习资料……",
				},
				jinfuzi: {
					look: golden("golden axe", "#ffcb45"),
					at: [-14, -214],
					hint: "斧头拖到河里的漩涡，捞上来的金斧头拖到桥上",
					says: "金斧头铺路，我有点奢侈。",
				},
				yinfuzi: {
					look: golden("silver axe", "#cfd8e2"),
					at: [140, -214],
					hint: "河神的银斧头拖到桥上，他不缺",
					says: "银斧头也要！河神别瞪我。",
				},
				shugan_3: {
					look: "wood",
					at: [650, -84],
					hint: "电锯给右边的大树，锯下的木头拖到桥上",
					says: "树干！这才像座桥嘛。",
				},
				chuan: {
					look: boat,
					at: [156, -384],
					hint: "河里的小船拖到桥上，别问为什么",
					says: "船？！……好，踩上去！",
				},
				eyu_4: {
					look: toothache,
					at: [-112, -340],
					hint: "锤子给鳄鱼啃，再把鳄鱼拖到桥上",
					says: "鳄鱼牙疼，让我踩着按摩背。",
				},
				chuizi: { look: "hammer", hint: "鳄鱼啃过的锤子，拖到桥上", says: "锤子上有牙印，防滑！" },
				juan: { by: ["up", "down", "left", "right"] },
				hetong: {
					look: rules,
					held: "scroll",
					worn: icon("scroll", 92),
					at: [-507, -340],
					onto: ["nv", "way", "heshen"],
					hint: "左边柱子上的合同，先往上拉开，再拖到桥上",
					says: "合同铺路！反正那么小的字，没人看。",
				},
				wazi: {
					onto: "way",
					look: "socks",
					hint: "她脖子上的袜子拖到桥上，别闻",
					says: "幸运袜子！考试全靠它了。",
				},
				gou: { look: "dog", at: [-610, -300], hint: "左边的小狗拖到桥上，一起赶考", says: "狗狗陪考，汪！" },
				baoziSpine: { by: "tap", worn: icon("paw-prints", 92), says: "别摸！它还没玩够……啊！" },
				"tiegun>baoziSpine": { says: "捡铁棍！……捡了二十次，它累趴了。" },
				"tieqiao>shuiguanSpine": {},
				"chuizi>eyuSpine": { says: [["eyuSpine", "嘎嘣！……牙！我的牙！"]] },
				"fuzi>xuanwo": { look: "axe" },
				"dianju>shu": { look: chainsaw() },
				men: { by: "tap" },
				"asks zhuzi": { by: "tap", onto: "zhuzi" },
				xinglixiang: { by: "tap" },
			},
			voices: { nv: "woman", nan: "man", heshen: "oldMan", eyuSpine: "monster" },
			lines: {
				41: ["nv", "摸它？它看我像看早饭！"],
				1: ["nv", "我复习了三个月，没复习过河！"],
				4: ["heshen", "谁又乱扔斧头？金的银的，拿走拿走！"],
				11: ["nan", "准时。今天考的是……游泳。"],
				22: ["nv", "到了！笔也带了，尺子也带了！"],
				30: ["nv", "先陪豹子玩一会儿，它盯着我呢。"],
				31: ["nv", "撬棍还没干活，就想躺平？"],
				33: ["nv", "豹子想玩，千万别空手碰它！"],
				34: ["nv", "拆了考场的门，我考哪儿？拿没主的！"],
				42: ["nv", "培训合同？……怎么越拉越长！"],
				35: ["nv", "牌子留着，上面那份合同倒挺长！"],
				36: ["nv", "水管是铁的，砍不断！钉子倒有点松。"],
				44: ["nv", "锤子柄太短，撬不动！钉子倒有点松。"],
				47: ["nv", "培训合同？卷得可真紧！"],
				45: ["nv", "光用手拔不动！钉子倒有点松。"],
				46: ["nv", "水管钉在墙上，得把它撬下来！"],
				37: ["nv", "斧头太窄，站不稳。……咦，水在打转？"],
				43: ["nv", "一斧一斧砍？砍到明年再考！"],
				38: ["nv", "踩到开关怎么办？它还没干活呢！"],
				39: ["nv", "它牙痒，专找硬的咬！"],
				48: ["nv", "水管整根撬下来了！"],
				49: ["nv", "它的根扎在地里，拔不动！"],
				32: ["nv", "锤子先留着……谁在磨牙？"],
				50: ["nv", "别动我的帽子！考完才能扔！"],
				40: ["nv", "光牌子啦，留给下一届考生。"],
			},
		}),
	};
});
