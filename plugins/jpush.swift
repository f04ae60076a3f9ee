  // Push notifications: the service looks these methods up by their Objective-C names.
  public override func application(
    _ application: UIApplication,
    didRegisterForRemoteNotificationsWithDeviceToken deviceToken: Data
  ) {
    JPUSHService.registerDeviceToken(deviceToken)
    super.application(application, didRegisterForRemoteNotificationsWithDeviceToken: deviceToken)
  }

  @objc(jpushNotificationCenter:willPresentNotification:withCompletionHandler:)
  func notificationArrived(_ center: UNUserNotificationCenter, _ notification: UNNotification, _ show: (Int) -> Void) {
    report(notification, as: "J_APNS_NOTIFICATION_ARRIVED_EVENT")
    show(Int(UNNotificationPresentationOptions([.banner, .list, .badge, .sound]).rawValue))
  }

  @objc(jpushNotificationCenter:didReceiveNotificationResponse:withCompletionHandler:)
  func notificationOpened(_ center: UNUserNotificationCenter, _ response: UNNotificationResponse, _ done: () -> Void) {
    report(response.notification, as: "J_APNS_NOTIFICATION_OPENED_EVENT")
    done()
  }

  @objc(jpushNotificationCenter:openSettingsForNotification:)
  func notificationSettingsOpened(_ center: UNUserNotificationCenter, _ notification: UNNotification?) {}

  @objc(jpushNotificationAuthorization:withInfo:)
  func notificationsAuthorized(_ status: UInt, _ info: NSDictionary?) {}

  @objc(networkDidReceiveMessage:)
  func pushMessageReceived(_ message: Notification) {
    NotificationCenter.default.post(name: Notification.Name("J_CUSTOM_NOTIFICATION_EVENT"), object: message.userInfo)
  }

  private func report(_ notification: UNNotification, as event: String) {
    let content = notification.request.content.userInfo
    JPUSHService.handleRemoteNotification(content)
    NotificationCenter.default.post(name: Notification.Name(event), object: content)
  }
