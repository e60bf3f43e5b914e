import type { Picture } from "../../engine";
import { Level4172 } from "../../game/subLevelCode4/Level4172";
import { breathe, doll, halfOf, inStance, motion, shake, swing } from "../kit/figures";
import { lit } from "../kit/gradients";
import { icon } from "../kit/icons";
import { waitingHall } from "../kit/places";
import {
	at,
	box,
	cutTo,
	dark,
	disc,
	faint,
	hang,
	line,
	markup,
	mirrored,
	oval,
	picture,
	resized,
	shape,
	times,
} from "../kit/shapes";
import { effect } from "../kit/sounds";
import { bench, cover, crate, pot, selfieStick, shelf, tree } from "../kit/things";
import { raincoat } from "../kit/things/raincoat";
import { smallStool } from "../kit/things/smallStool";
import { thermos } from "../kit/things/thermos";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { ridesOn } from "../scene/landing";
import { motto } from "../scene/motto";
import { moving, person } from "../scene/people";
import { bubble, twoLooks } from "../scene/stage";
import { area, group, type Thing, thing } from "../scene/thing";
import { swiped } from "../scene/toolkit";

export default level(Level4172, () => {
	const kept = (key: string, what: Picture, x: number, y: number, angle = 0) =>
		thing(key, what).at(x, y).turned(angle).hidden();
	const cooker = pot({ lid: true });
	/** One points to each side, as feet do. */
	const boots = picture("two shoes", 170, 70, () => {
		const shoe = at(121, 32, at(-33, -33, markup(icon("running-shoe", 66))), 1, -45);
		return mirrored(170, shoe) + shoe;
	});
	/** Round the neck. */
	const slungCamera = picture(
		"camera on its strap",
		120,
		180,
		() => line("M35 4Q30 62 40 114M85 4Q90 62 80 114", "#3a3340", 7) + hang(icon("camera", 88), 60, 134),
	);
	const dryNoodles = picture(
		"noodles without water",
		90,
		90,
		() =>
			shape("M4 40H86Q80 78 62 86H28Q10 78 4 40z", "#e8504c") +
			line("M14 62Q45 76 76 62", "#fff4e2", 7) +
			oval(45, 40, 42, 17, "#fff4e2") +
			oval(45, 41, 35, 12, "#f7c65a") +
			line("M16 40q5 -7 10 0t10 0t10 0t10 0t10 0t8 0M20 47q5 -7 10 0t10 0t10 0t10 0t10 0", "#d9962c", 4),
	);
	const cushion = picture("cushion", 110, 90, () => line("M24 74Q4 14 55 14T86 74", "#7fd8be", 30));
	const opened = (name: string, color: string) =>
		twoLooks(
			name,
			crate({ width: 130, height: 110, color }),
			crate({ width: 130, height: 110, color, open: true }),
		);
	/** The platform behind the hall's long window, and the train that waits for him. */
	const platform = picture(
		"platform",
		900,
		690,
		() =>
			box(0, 0, 900, 330, "#bfe6fb") +
			[90, 420, 760].map((x) => oval(x, 70, 70, 16, "#ffffff")).join("") +
			box(0, 262, 900, 34, "#6f7688") +
			shape("M0 290H900V690H0z", "#c3ccd4") +
			box(0, 290, 900, 12, "#e6edf2") +
			box(0, 322, 900, 16, "#f6c945") +
			line("M450 338V690M330 338L250 690M570 338L650 690M0 450H900M0 580H900", "#adb8c2", 4),
	);
	const PASSENGERS = [
		["man-bald", "laughing"],
		["woman", "laughing"],
		["old-woman", "happy"],
		["man-beard", "laughing"],
		["girl", "happy"],
	] as const;
	const train = picture(
		"train",
		560,
		124,
		() =>
			shape("M4 96Q40 22 190 14H544Q559 14 560 36V112H20Q-4 112 4 96z", "#ffffff") +
			shape("M8 84H560V100H4Q2 92 8 84z", "#3f8ff0") +
			shape("M70 58Q110 30 176 28V58z", "#2f4266") +
			times(5, (i) => box(194 + i * 72, 20, 66, 56, "#2f4266", 9)) +
			// They have found their seats.
			PASSENGERS.map(([head, face], i) =>
				cutTo(
					194 + i * 72,
					20,
					66,
					56,
					hang(
						halfOf(
							`passenger ${i}`,
							inStance(
								doll(head, { face, top: (["red", "mint", "purple", "orange", "yellow"] as const)[i] }),
								{
									handL: i % 2 ? [40, 150] : [120, 150],
									handR: i % 2 ? [110, 190] : [60, 60],
									head: i % 2 ? -10 : 10,
								},
							),
						),
						33,
						36,
						0.27,
					),
				),
			).join("") +
			times(5, (i) => disc(90 + i * 100, 112, 12, "#3a3340")),
	);
	const throbs = motion(0.5, {}, (share, _, length) => ({ up: 5 * Math.abs(swing(share, length, 0.25)) }));
	/** He keeps the heap from falling on him, with both hands. */
	const holds = motion(0.9, { face: "desperate" }, (share, _, length) => {
		const step = swing(share, length, 0.9);
		return {
			lean: 4 + 2 * step,
			head: 6,
			crouch: 14,
			legL: -16,
			legR: 16,
			clings: true,
			free: { glance: "up right", fixed: true },
			handL: [-150, 124 + 3 * step],
			handR: [142, 262 + 4 * step],
		};
	});
	/** What he has got stays where it hangs. */
	const carriesOn = motion(0.9, { face: "desperate" }, (share, _, length) => {
		const step = swing(share, length, 0.9);
		return {
			lean: 2 * step,
			free: { glance: "up right", fixed: true },
			handL: [146, 72 - 6 * step],
			handR: [136, 166 + 8 * step],
		};
	});
	/** A place for luggage: its doors have a slit, a number and a lock, and two of them are drawers. */
	const locker = (open: boolean, drawers = false) =>
		picture(`locker ${open} ${drawers}`, 170, 124, () => {
			const front = (x: number, y: number, width: number, height: number, color: string) =>
				box(x, y, width, height, dark(color, 0.2), 5) +
				lit(
					color,
					(fill) =>
						`<rect x="${x + 2}" y="${y + 2}" width="${width - 4}" height="${height - 7}" rx="4" fill="${fill}"/>`,
				) +
				line(
					`M${x + 14} ${y + 14}H${x + width - 34}M${x + 14} ${y + 24}H${x + width - 34}`,
					dark(color, 0.25),
					4,
				) +
				disc(x + width - 16, y + height / 2, 7, "#fff3c8") +
				disc(x + width - 16, y + height / 2, 3, "#5a4a3a");
			const frame = box(0, 0, 170, 124, "#6f8798", 7) + box(6, 6, 158, 112, "#3d4b58", 4);
			if (drawers)
				return (
					frame +
					front(8, 8, 154, 52, "#cfae7c") +
					front(open ? 0 : 8, 64, open ? 170 : 154, open ? 58 : 52, "#cfae7c")
				);
			return (
				frame +
				(open
					? front(0, 4, 26, 116, "#86a9ab") + front(144, 4, 26, 116, "#86a9ab")
					: front(8, 8, 75, 108, "#86a9ab") + front(87, 8, 75, 108, "#86a9ab"))
			);
		});
	/** A rack for luggage, with boards so far below its top. */
	const rack = (...boards: readonly number[]) =>
		picture(
			{ name: `rack ${boards}`, furnishes: true },
			262,
			500,
			() =>
				box(8, 0, 246, 494, "#f2d9ab") +
				line("M90 0V494M172 0V494", "#f9e8c8", 5) +
				boards.map((y) => box(8, y + 14, 246, 22, "#d9b883") + box(0, y, 262, 16, "#d9a066", 4)).join("") +
				[0, 246].map((x) => box(x, 0, 16, 500, "#e0b878", 5)).join(""),
		);
	/** The long window between the hall and the platform. */
	const panes = picture(
		"panes of the long window",
		900,
		690,
		() =>
			[0, 672].map((y) => box(0, y, 900, 18, "#f6e6c8")).join("") +
			[322, 578].map((x) => box(x - 7, 0, 14, 690, "#f6e6c8")).join("") +
			faint(0.2, shape("M130 18H230L110 300H10zM640 18H770L400 672H330z", "#ffffff")),
	);
	/** The sun falls in through it. */
	const beam = picture(
		"sunbeam in the hall",
		760,
		900,
		() =>
			faint(0.3, shape("M420 0H640L420 900H60z", "#ffd98a")) +
			faint(0.22, shape("M690 0H750L560 900H470z", "#ffd98a")),
	);
	/** He takes it along as well, unless something better is made of it. */
	const potted = picture(
		"tree in a pot",
		150,
		210,
		() =>
			hang(tree({ width: 150, height: 180 }), 75, 90) +
			shape("M36 150H114L104 208H46z", "#d9704a") +
			box(30, 142, 90, 18, "#ec8a60", 5),
	);
	const board = () => shelf({ width: 250, height: 120, rows: 1, goods: "none" });

	/** All that he gets hangs on his front or on his back. */
	const laden = (who: Thing): Thing =>
		who.holding(
			group(
				"front",
				thing("pillow", cushion).at(0, 200).turned(180).scaled(1.3).hidden(),
				thing("camera", slungCamera).at(0, 167).hidden(),
				kept("map", icon("world-map", 80), 0, 58),
				kept("noodles", icon("steaming-bowl", 90), -142, 206),
				thing("phone", selfieStick()).at(184, 340).hidden(),
				// However he turns his head.
				ridesOn(kept("sunglasses", icon("sunglasses", 136), -54, 99), who),
			),
			group(
				"back",
				kept("raincoat", resized(raincoat, 1.15), 0, 150),
				kept("tent", icon("tent", 150), 0, 235),
				kept("umbrella", icon("closed-umbrella", 130), -90, 200, 30),
				kept("pot", resized(cooker, 0.55), 80, 110),
				kept("stool", smallStool, 0, 90),
			).hidden(),
		);

	return {
		row: {
			configId: 4172,
			levelName: "旅游特种兵",
			title: "三天八座城，装备全带上！\n前面挂，后面背",
			time: 180,
			tipType: "E",
		},
		...itemScene(Level4172, {
			place: waitingHall({ only: [], seed: 2, floor: "#ecd2a8" }),
			things: () => [
				motto("说走就走", "blue", -160),
				thing("", platform).at(0, 212),
				moving("train", train, { calls: throbs }).at(66, 284).scaled(1.4),
				thing("", panes).at(0, 212),
				thing("", rack(280, 478)).at(-262, 102),
				thing("", rack(280)).at(262, 102),
				thing("", beam).at(40, 160),
				// A swipe can begin beside him.
				swiped(area("around nz", 0, -80, 750, 640), ["left", "right"], Level4172, "TouchInputHandlerCall"),
				thing("", board()).at(-240, 270),
				thing("", board()).at(240, 270),
				thing("body", icon("camera", 90)).at(-300, 264),
				thing("cup", dryNoodles).at(-180, 264),
				thing("paper", icon("world-map", 90)).at(180, 264),
				thing("cushion", cushion).at(300, 262),
				twoLooks("cupboard", locker(false), locker(true)).at(-290, 130),
				twoLooks("drawer", locker(false, true), locker(true, true)).at(-290, -66),
				// The heap that he shall carry is higher than he, and comes down.
				opened("suitcase", "#3f86d8").at(226, -282).scaled(1.84),
				opened("box", "#f0a63c").at(196, -108).scaled(1.5).turned(6),
				opened("toolbox", "#e2574c").at(238, 34).scaled(1.2).turned(8),
				moving("tree", potted, { shakes: shake() }).at(-318, -266).scaled(0.64),
				// He comes down on it.
				thing("", bench({ width: 230, height: 84 })).at(-225, -384),
				thing(
					"shade",
					picture("shade of the heap", 560, 60, () => faint(0.22, oval(280, 30, 280, 30, "#3a3340"))),
				)
					.at(-90, -368)
					.scaled(0.74, 1)
					.hidden(),
				// All that he has got, as one sees it from the front.
				group(
					"pack",
					thing("", icon("tent", 280)).at(0, 395),
					thing("", icon("closed-umbrella", 240)).at(-150, 250).turned(36),
					thing("", resized(smallStool, 1.5)).at(150, 330).turned(-18),
					thing("", resized(cooker, 0.9)).at(142, 190),
					thing("", resized(raincoat, 1.7)).at(-90, 120).turned(14),
				)
					.at(-54, -345)
					.scaled(1.1)
					.hidden(),
				laden(
					person(
						"nz",
						"man-red-hair",
						{ clothes: "sporty", top: "orange", bottom: "navy", hair: "black" },
						{
							idle: holds,
							packed: carriesOn,
							idle2: breathe({ back: true }),
							falls: breathe({ face: "dazed" }),
						},
						{ runs: { shoes: "white" } },
					)
						.at(-54, -360)
						.scaled(1.4),
				),
				thing("towel", cover({ width: 130, height: 104, color: "#8fd0f5" })).at(-262, -318),
			],
			tray: { columns: 3, cell: 100 },
			items: {
				camera: {
					look: icon("camera-with-flash", 90),
					at: [-300, 264],
					hint: "地上的电池拖到相机，再把相机给小伙",
					says: "八座城，拍八百张，修八天！",
				},
				noodles: {
					look: icon("steaming-bowl", 90),
					at: [-180, 264],
					hint: "蓝布往右拉，热水瓶拖到面碗，再把面给小伙",
					says: "吃饭三分钟，省下两小时！",
				},
				pillow: {
					look: cushion,
					at: [300, 262],
					hint: "点开橙色箱子，丝带拖到颈枕，再把颈枕给小伙",
					says: "睡觉？站着睡，扫码时睡。",
				},
				map: {
					look: icon("world-map", 90),
					at: [180, 264],
					hint: "点开左边的抽屉，图钉拖到地图，再把地图给小伙",
					says: "二十四个景点，跑着看！",
				},
				sunglasses: {
					look: icon("sunglasses", 96),
					at: [170, -290],
					hint: "点开蓝箱子，墨镜给小伙，遮一遮",
					says: "墨镜一戴，看不见黑眼圈。",
				},
				shoes: {
					look: boots,
					at: [280, -290],
					hint: "点开蓝箱子，鞋给小伙，快跑",
					says: "日行五万步，鞋比我先报废！",
				},
				phone: { look: selfieStick(), hint: "自拍杆给小伙，笑一个", says: "到此一游！下一个！" },
				// Whoever presses him means that he shall turn, too.
				nz: { by: ["left", "right"], hint: "在小伙身上往左划，让他转过身" },
				stool: {
					look: smallStool,
					at: [-312, -220],
					hint: "点开红箱子，锯子拖到小树，板凳给背对你的小伙",
					says: "排队神器：自己锯的板凳！",
				},
				umbrella: { look: "closed-umbrella", hint: "雨伞给背对你的小伙", says: "三座城下雨，五座城还在下。" },
				tent: { look: "tent", hint: "帐篷给背对你的小伙", says: "酒店？帐篷！省三百！" },
				raincoat: {
					look: resized(raincoat, 0.72),
					at: [226, -220],
					hint: "点开蓝箱子，雨衣给背对你的小伙",
					says: "有伞也带雨衣，我是专业的。",
				},
				pot: {
					look: resized(cooker, 0.5),
					at: [-290, 130],
					hint: "点开左边的柜子，锅给背对你的小伙",
					says: "背锅？我天天背，习惯了。",
				},
				battery: { look: "battery", at: [-140, -300], onto: "body" },
				towel: { by: "right" },
				thermos: { look: thermos, at: [-262, -318], onto: "cup" },
				ribbon: { look: icon("ribbon", 80), at: [196, -108], onto: "cushion" },
				pin: { look: icon("pushpin", 80), at: [-290, -66], onto: "paper" },
				saw: { look: icon("carpentry-saw", 90), at: [254, 40], onto: "tree" },
				body: { by: "tap", says: "相机没电了，比我还累。" },
				cup: { by: "tap", says: "面有了，热水呢？" },
				paper: { by: "tap", says: "图钉呢？路线钉不住！" },
				cushion: { by: "tap", says: "枕头散了，缺根带子。" },
				box: { by: "tap" },
				drawer: { by: "tap" },
				suitcase: { by: "tap" },
				toolbox: { by: "tap" },
				cupboard: { by: "tap" },
				train: { by: "tap", says: "出发！……等等，我请假了吗？" },
			},
			voices: { nz: "man", fallen: "man" },
			bubbles: [bubble("fallen", -215, -62)],
			lines: {
				1: ["nz", "三天，八座城，一双腿！帮我收拾！"],
				14: ["nz", "还没背齐呢！火车，等我一分钟！"],
				18: ["nz", "齐了！点一下火车，出发！"],
				35: ["nz", "这件，不归这面管！"],
				36: ["nz", "这是拿来用的，不是拿来背的！"],
				38: ["nz", "我怎么觉得，背上空空的？"],
				37: ["nz", "电池压着布呢，先拿走！"],
				19: ["fallen", "……第一站：地板。"],
				20: effect("boom", "4172_falls"),
				16: effect("saw", "4172_saw"),
				17: effect("whistle", "4172_train"),
			},
		}),
	};
});
