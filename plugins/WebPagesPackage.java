package pl.kelvaro.mobile;

import android.graphics.Bitmap;
import android.webkit.CookieManager;
import android.webkit.PermissionRequest;
import android.webkit.WebStorage;
import com.facebook.react.bridge.NativeModule;
import com.facebook.react.bridge.ReactApplicationContext;
import com.facebook.react.bridge.ReactContextBaseJavaModule;
import com.facebook.react.bridge.ReactMethod;
import com.facebook.react.bridge.UiThreadUtil;
import com.facebook.react.module.model.ReactModuleInfo;
import com.facebook.react.module.model.ReactModuleInfoProvider;
import com.facebook.react.uimanager.ViewManager;
import com.reactnativecommunity.webview.RNCWebChromeClient;
import com.reactnativecommunity.webview.RNCWebView;
import com.reactnativecommunity.webview.RNCWebViewManager;
import com.reactnativecommunity.webview.RNCWebViewPackage;
import com.reactnativecommunity.webview.RNCWebViewWrapper;
import java.io.File;
import java.util.Arrays;
import java.util.Collections;
import java.util.HashMap;
import java.util.List;
import java.util.Map;

/** Stands in for the web view's own package: its pages may not film, and leave nothing behind. */
public class WebPagesPackage extends RNCWebViewPackage {
    @Override
    public List<ViewManager> createViewManagers(ReactApplicationContext context) {
        return Collections.singletonList(new PageManager());
    }

    @Override
    public NativeModule getModule(String name, ReactApplicationContext context) {
        return name.equals(PagesModule.NAME) ? new PagesModule(context) : super.getModule(name, context);
    }

    @Override
    public ReactModuleInfoProvider getReactModuleInfoProvider() {
        Map<String, ReactModuleInfo> infos =
                new HashMap<>(super.getReactModuleInfoProvider().getReactModuleInfos());
        infos.put(
                PagesModule.NAME,
                new ReactModuleInfo(PagesModule.NAME, PagesModule.NAME, false, false, false, false));
        return () -> infos;
    }

    private static class PageManager extends RNCWebViewManager {
        /** Comes after the properties, some of which set a client of the library's, and before the page. */
        @Override
        protected void onAfterUpdateTransaction(RNCWebViewWrapper view) {
            RNCWebView page = view.getWebView();
            if (!(page.getWebChromeClient() instanceof PageClient)) {
                page.setWebChromeClient(new PageClient(page));
            }
            super.onAfterUpdateTransaction(view);
        }
    }

    /** Set up as RNCWebViewManagerImpl does it for the properties of src/platform/webView.tsx. */
    private static class PageClient extends RNCWebChromeClient {
        PageClient(RNCWebView page) {
            super(page);
            setHasOnOpenWindowEvent(true);
        }

        @Override
        public Bitmap getDefaultVideoPoster() {
            return Bitmap.createBitmap(50, 50, Bitmap.Config.ARGB_8888);
        }

        /** The library would grant whatever the app itself may do, and the app photographs documents. */
        @Override
        public void onPermissionRequest(PermissionRequest request) {
            List<String> wanted = Arrays.asList(request.getResources());
            if (wanted.contains(PermissionRequest.RESOURCE_VIDEO_CAPTURE)
                    || wanted.contains(PermissionRequest.RESOURCE_AUDIO_CAPTURE)) {
                request.deny();
            } else {
                super.onPermissionRequest(request);
            }
        }
    }

    /** Called from src/platform/webPages.ts. */
    private static class PagesModule extends ReactContextBaseJavaModule {
        static final String NAME = "WebPages";

        PagesModule(ReactApplicationContext context) {
            super(context);
        }

        @Override
        public String getName() {
            return NAME;
        }

        @ReactMethod
        public void forgetVisits() {
            UiThreadUtil.runOnUiThread(() -> {
                try {
                    WebStorage.getInstance().deleteAllData();
                    CookieManager cookies = CookieManager.getInstance();
                    // Else they would be back if the app ended within the next half minute.
                    cookies.removeAllCookies(wereThere -> cookies.flush());
                } catch (RuntimeException noWebView) {
                    // Android is just updating it, or has none: no page has been opened.
                }
            });
        }

        /** Named and placed as in RNCWebViewModuleImpl.getCapturedFile. */
        @ReactMethod
        public void deleteCaptures() {
            File folder = getReactApplicationContext().getExternalFilesDir(null);
            File[] captures = folder == null
                    ? null
                    : folder.listFiles((parent, name) -> name.matches("image-.*\\.jpg|video-.*\\.mp4"));
            if (captures == null) return;
            for (File capture : captures) capture.delete();
        }
    }
}
